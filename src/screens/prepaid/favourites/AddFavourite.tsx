/*
 * Shows a dialog with two fields, a number and a note, and saves them as a new favourite. Pressing
 * save hands the form to `submitForm`, which gets `save` for the request and a callback for the
 * answer. `save` may first ask the list's `verify` about the number.
 */
import { observer } from 'mobx-react-lite';
import { Dialog } from '../../../components/Dialog';
import { TextField, useForm } from '../../../components/form';
import { tell } from '../../../core/dialogs';
import { submitForm } from '../../../features/submitForm';
import { t } from '../../../i18n/t';
import { isSuccess } from '../../../network/answer';
import type { Favourites, NewFavourite } from './FavouritesPage';
import { addFavourite } from './favouriteRequests';

interface Props {
  favourites: Favourites;
  /**
   * Only the form's starting value; without it the field begins empty.
   */
  firstNumber?: string;
  close: () => void;
  changed: () => void;
}

/** A number and a name for it. */
export const AddFavourite = observer(function AddFavourite({ favourites, firstNumber = '', close, changed }: Props) {
  const { category, number, verify } = favourites;
  const form = useForm<NewFavourite>({ msisdn: firstNumber, note: '' }, favourites.checks, { allAtOnce: true });

  async function save({ msisdn, note }: NewFavourite) {
    // Undefined when the list has no `verify`, and then the number is saved straight away.
    const known = await verify?.(msisdn);
    // A number that fails the question is not saved: its answer is returned in place of the one
    // from `addFavourite`.
    return !known || isSuccess(known) ? addFavourite(category, msisdn, note) : known;
  }
  const submit = () =>
    submitForm(form, save, answer => {
      tell(answer.message);
      // Closing and reloading both belong to the parent, which takes this dialog away in `close`
      // and asks for the list again in `changed`.
      close();
      changed();
    });

  return (
    <Dialog
      visible
      close={close}
      title={t(favourites.add)}
      button={{ label: t('LENDER_DATA_SAVE'), action: () => void submit() }}
      second={{ label: t('LABEL_GLOBAL_CANCEL'), action: close }}
    >
      <TextField
        {...form.field('msisdn')}
        label={number.label}
        placeholder={{ text: number.placeholder }}
        type={number.type ?? 'numeric'}
        length={number.length}
      />
      <TextField {...form.field('note')} label="LABEL_GLOBAL_DESCRIPTION" placeholder={{ text: 'Deskripsi..' }} />
    </Dialog>
  );
});
