/*
 * Asks for the marital status and, depending on the answer, for the spouse and the number of
 * dependants. `Family` draws only the fields that the status calls for, and the checks in `family`
 * follow the same conditions, so that a field that isn't drawn can't fail. Both compare the status
 * by its name, while the check that one was chosen looks at `statusPerkawinanVal`.
 */
import { observer } from 'mobx-react-lite';
import { type Check, DateField, type FormPart, hasLength, isFilled, needed, TextField } from '../../../components/form';
import { checkKTP } from '../../../core/nik';
import { isAlphabetValidator } from '../../../core/validators';
import type { TextKey } from '../../../i18n/texts';
import { LookupField } from '../../lookups';
import type { PageField } from '../SectionPage';
import type { SpouseDraft } from './drafts';

const MARRIED = 'KAWIN';
/**
 * The statuses that call for the number of dependants, both in the drawing and in its check. They
 * have to match the text in `statusPerkawinan` exactly.
 */
const KNOWN = [MARRIED, 'BELUM KAWIN', 'CERAI'];

/**
 * Makes a check that counts only for the married. The cast is needed because `passes` takes the
 * value of one particular field, while the list holds checks of any field of the draft.
 */
const ofMarried = <Field extends keyof SpouseDraft>(
  field: Field,
  passes: (value: SpouseDraft[Field], draft: SpouseDraft) => boolean,
  message: TextKey,
) =>
  ({
    field,
    // With "BELUM KAWIN" this is true before the inner `passes` is called, so an empty
    // `namaPasangan` is no error; with "KAWIN" the inner one decides.
    passes: (value: SpouseDraft[Field], draft: SpouseDraft) =>
      draft.statusPerkawinan !== MARRIED || passes(value, draft),
    message,
    always: true,
  }) as Check<SpouseDraft>;

/** The marital status, and what farmers tell of their family with it. */
export const family: PageField<SpouseDraft> = {
  draw: form => <Family form={form} />,
  checks: [
    needed('statusPerkawinanVal', 'LABEL_PERKAWINAN_ERROR'),
    ofMarried('namaPasangan', isFilled, 'LABEL_NAMA_PASANGAN_ERROR'),
    ofMarried('namaPasangan', isAlphabetValidator, 'alphabetic_name_global'),
    // The twelfth digit is the last that tells of the birth.
    ofMarried('nikPasangan', hasLength(12, 16), 'LABEL_NIK_PASANGAN_ERROR'),
    ofMarried(
      'nikPasangan',
      (nik, { dateOfPasanganSelectedMillis: birth, gender }) =>
        !birth || !checkKTP(nik, birth, gender === 'P' ? 'L' : 'P'),
      'spouse_nik_unlike_birth',
    ),
    ofMarried('dateOfPasanganSelectedMillis', Boolean, 'LABEL_DOB_PASANGAN_ERROR'),
    {
      field: 'jumlahTanggungan',
      // While no status is chosen the number isn't drawn, so it passes; with "CERAI" it has to be
      // filled.
      passes: (count, { statusPerkawinan }) => !KNOWN.includes(statusPerkawinan) || isFilled(count),
      message: 'LABEL_TANGGUNGAN_ERROR',
      always: true,
    },
  ],
};

/**
 * Picking a status clears all that depends on it, or a spouse entered under "KAWIN" would stay in
 * the draft, unseen, after a change to "CERAI". Picking the birth date forgives `nikPasangan`,
 * because the check of that number reads the date too and its last result may no longer hold.
 */
const Family = observer(function Family({ form }: { form: FormPart<SpouseDraft> }) {
  const { statusPerkawinan } = form.draft;
  return (
    <>
      <LookupField
        {...form.choice('statusPerkawinan', 'statusPerkawinanVal')}
        list="maritalStatus"
        label="LABEL_STATUS_PERKAWINAN"
        title="LABEL_SELECT_STATUS"
        onPicked={() => form.clear('namaPasangan', 'nikPasangan', 'dateOfPasanganSelectedMillis', 'jumlahTanggungan')}
      />
      {statusPerkawinan === MARRIED && (
        <>
          <TextField {...form.field('namaPasangan')} label="LABEL_NAMA_PASANGAN" type="alphabetic" />
          <TextField {...form.field('nikPasangan')} label="LABEL_NIK_PASANGAN" type="numeric" length={16} />
          <DateField
            {...form.field('dateOfPasanganSelectedMillis')}
            ofBirth
            label="LABEL_TANGGAL__LAHIR_PASANGAN"
            placeholder="LABEL_TANGGAL__LAHIR_PASANGAN"
            onPicked={() => form.forgive('nikPasangan')}
          />
        </>
      )}
      {KNOWN.includes(statusPerkawinan) && (
        <TextField {...form.field('jumlahTanggungan')} label="LABEL_JUMLAH_TANGGUNGAN" type="numeric" />
      )}
    </>
  );
});
