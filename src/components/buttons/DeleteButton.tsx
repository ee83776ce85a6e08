import { Image } from '../Image';
import { Images } from '../theme/images';
import { Button } from './Button';

/** Takes an entry out of its list. `label` names it, for who can't see where the button stands. */
export const DeleteButton = ({ label, action }: { label: string; action: () => void }) => (
  <Button action={action} label={label} buttonStyle={{ width: 52, justifyContent: 'center' }}>
    <Image imageSource={Images.IcoTrash} imageStyle={{ width: 26, height: 26 }} />
  </Button>
);
