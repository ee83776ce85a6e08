import { checkAhead } from '../../core/navigation/deviceCheck';
import { whileLoading } from '../../core/overlays/whileLoading';
import type { Section } from './createSection';

/** Opens a page that needs to know at once what the server has of its section, such as a photo. */
export async function openSection({ load }: Pick<Section<object>, 'load'>, open: () => void): Promise<void> {
  checkAhead();
  if ((await whileLoading(load(), 'kit_loading_data')) === true) open();
}
