import type { Refusal } from '../../core/Refusal';
import { accepted, refusalOf } from '../../network/accepted';
import { type ClientCall, send } from '../../network/clients';
import { asFlag, asRecord, asText, listOf, recordOf } from '../../network/readAnswer';
import { withProduct } from './sectionDraft';

const readRow = recordOf({ code: asText, list: asText, valid: asFlag, mandatory: asFlag });
const readRows = recordOf({ data: listOf(readRow) });

/** A section as the server judges it. */
export type ChecklistSection = NonNullable<ReturnType<typeof readRow>>;

/** The sections of the registration in progress; nothing when they didn't come. `onLoaded` hears what came with them. */
export async function loadChecklist(
  list: ClientCall,
  onLoaded?: (data: Record<string, unknown>) => void,
  more?: object,
): Promise<ChecklistSection[] | Refusal | undefined> {
  const answer = await send(list, { data: { ...more, ...withProduct() }, reads: readRows });
  const success = accepted(answer);
  if (success) onLoaded?.(asRecord(success.data));
  return success?.value.data ?? refusalOf(answer);
}
