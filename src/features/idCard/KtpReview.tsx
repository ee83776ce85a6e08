import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { type Form, FormScreen, useForm } from '../../components/form';
import { tell } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { whileLoading } from '../../core/overlays/whileLoading';
import type { KtpRecord } from '../../core/stores/emptyKtpRecord';
import { t } from '../../i18n/t';
import { accepted } from '../../network/accepted';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import type { IdCardWay } from '../products/catalogue';
import { submitForm } from '../submitForm';
import type { CardReview } from './CardReview';
import { KtpFields } from './KtpFields';
import { ktpChecks } from './ktpChecks';
import { ocrDataOf } from './ktpRecord';

interface Props {
  review: CardReview;
  jobs: IdCardWay['jobs'];
  next: PlainDestination;
  /** Shows the card above the form. */
  panel: (form: Form<KtpRecord>) => ReactNode;
  /** Must succeed before the values are sent; gives nothing when it has told why it didn't. */
  before?: () => Promise<unknown>;
  /** Hands the values on once the server has them. */
  onSaved: () => void | Promise<void>;
}

/** What was read from an ID card, to be compared with it, corrected and sent. */
export const KtpReview = observer(function KtpReview({ review, jobs, next, panel, before, onSaved }: Props) {
  const form = useForm(
    review.draft,
    ktpChecks,
    { allAtOnce: true, isLocked: () => !review.isOpen, doubtOf: review.doubtOf, alike: 0.7 },
    review.edited,
  );
  /** The server hears of corrections before it gets them. */
  const [isTold, setTold] = useState(false);

  async function tellEdit() {
    const answer = accepted(await postAPIEncryptV2(Endpoints.IS_EDITED_OCR_DATA, { data: { isEdit: true } }));
    if (answer) setTold(true);
    return answer;
  }

  async function open() {
    if (await whileLoading(tellEdit())) review.isOpen = true;
  }

  async function save() {
    // The postal code comes with the list of villages, and each list empties a name that it lacks.
    await form.loaded();
    if (!form.check()) return undefined;
    if (before && !(await before())) return undefined;
    const { changed } = review;
    if (changed.size > 0 && !isTold && !(await tellEdit())) return undefined;
    return postAPIEncryptV2(Endpoints.SAVE_OCR_DATA, { data: { ocrData: ocrDataOf(review.draft, changed) } });
  }

  async function goOn() {
    await onSaved();
    RouterDirector(next);
  }

  async function submit() {
    await submitForm(form, save, () => void goOn());
    // The panel says so, too, but gives way to the line of the card that belongs to the first mistake.
    if (form.mistakes) tell(t('LABEL_OCR_NOT_COMPLETE'));
  }

  const edit = { label: t('LABEL_GLOBAL_EDIT'), action: () => void open() };
  const done = {
    label: t('LABEL_GLOBAL_DONE'),
    action: () => {
      review.isOpen = false;
    },
  };
  return (
    <FormScreen
      title="LABEL_GLOBAL_COMPLETE_YOUR_DATA"
      panel={panel(form)}
      submitLabel="next_button"
      second={review.isOpen ? done : edit}
      onSubmit={submit}
    >
      <KtpFields form={form} review={review} jobs={jobs} />
    </FormScreen>
  );
});
