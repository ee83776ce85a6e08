/*
 * Describes the reviews of the bank, domicile, employment and personal data as tables, and draws
 * the contacts by hand because they are a list of people. For a table, `ReviewPage` sends its
 * `load`, turns each answered field into words and puts them into `uplReviewStore`, from which the
 * rows are drawn. `loadContacts` takes the same way through the store with a reader of its own.
 */
import { StyleSheet, View } from 'react-native';
import { Loaded } from '../../../../components/form';
import { Text } from '../../../../components/Text';
import { Colors } from '../../../../components/theme/colors';
import { Sizes } from '../../../../components/theme/sizes';
import { ValueRow } from '../../../../components/ValueRow';
import { millisToDate } from '../../../../core/dateHelpers';
import { loginStore } from '../../../../core/stores/loginStore';
import { money } from '../../../../features/loans';
import { accountNumber, bankOfAccount, withProduct } from '../../../../features/registration';
import { t } from '../../../../i18n/t';
import { accepted } from '../../../../network/accepted';
import { postAPIEncryptV2 } from '../../../../network/clients';
import { Endpoints } from '../../../../network/endpoints';
import { asAmount, asNumber, asRecords, asText, recordOf } from '../../../../network/readAnswer';
import { openChecklist, type Review, ReviewFrame, ReviewPage } from './ReviewPage';
import { uplReviewStore } from './uplReviewStore';

/**
 * The answer has bank and number in one field, so two rows read `nomorRekening`: "BANK X-TRA -
 * 0012" becomes "BANK X-TRA" in `namaBank` and "0012" in `nomorRekening`. The order of the rows
 * doesn't matter, as both read the answer and not the store.
 */
const bank: Review = {
  load: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SHOW_DATA_BANK],
  rows: [
    ['bank_name', 'namaBank', value => asText(bankOfAccount.read(value)), 'nomorRekening'],
    ['ACCOUNT_BANK_NAME_LABEL', 'namaRekening'],
    ['ACCOUNT_NUMBER', 'nomorRekening', value => asText(accountNumber.read(value))],
  ],
};

/**
 * Residence, length of stay and education come as ids. Their rows name the list to search and the
 * answer's id field, and the name that is found goes into the store's field. An id that isn't in
 * its list leaves the row with a dash.
 */
const domicile: Review = {
  load: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SHOW_DOMISILI],
  rows: [
    ['street_name', 'alamat'],
    ['RT', 'rt'],
    ['RW', 'rw'],
    ['zip_code', 'kodePos'],
    ['province', 'provinsi'],
    ['city', 'kabupaten'],
    ['sub_district', 'kecamatan'],
    ['village', 'kelurahan'],
    ['LABEL_TEMPAT_TINGGAL', 'statusKepemilikanRumah', 'residence', 'statusKepemilikanRumahId'],
    ['LABEL_LAMA_TINGGAL', 'lamaTinggal', 'lengthOfStay', 'lamaTinggalId'],
    ['LABEL_EDUCATION', 'educationLevel', 'education', 'educationLevelId'],
    ['MOTHER_NAME', 'namaIbu'],
  ],
};

/**
 * `ReviewPage` uses the labels as React keys, so a label such as `RT` may stand once in each
 * review, though several reviews have it. The salary is checked for text first: a missing one
 * stays empty and shows a dash, not an amount.
 */
const employment: Review = {
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_EMPLOYMENT],
  photo: { title: 'LABEL_ID_CARD_PEKERJAAN', field: 'employeeCardId' },
  rows: [
    ['borrowerEmployeeDataCompanyName', 'officeName'],
    ['borrowerEmployeeDataCompanyCategory', 'industry'],
    ['borrowerEmployeeDataSalary', 'salary', value => (asText(value) ? money(asAmount(value)) : '')],
    ['borrowerEmployeeDataSalaryDatePayment', 'salaryPaymentDate'],
    ['addressOffice', 'officeAddress'],
    ['RT', 'officeAddressRt'],
    ['RW', 'officeAddressRw'],
    ['province', 'officeAddressProvince'],
    ['city', 'officeAddressCity'],
    ['sub_district', 'officeAddressSubdistrict'],
    ['village', 'officeAddressVillage'],
    ['zip_code', 'officeAddressPostCode'],
    ['borrowerEmployeeDataCompanyPhone', 'officePhone'],
    ['borrowerEmployeeDataEmployeeStatus', 'employmentStatus', 'employmentStatus', 'employmentStatusId'],
    ['borrowerEmployeeDataJobTitle', 'job', 'position', 'positionId'],
    ['borrowerEmployeeDataLenghOfWork', 'workingExperience'],
  ],
};

/**
 * The server's codes for the sexes. A code that isn't here is shown as it came.
 */
const genders: Record<string, string> = { L: 'Laki - laki', P: 'Perempuan' };

/**
 * Writes `alamat`, `rt`, `rw` and the fields from `provinsi` to `kelurahan`, as the domicile does,
 * but with the ID card's address. Whichever of the two loaded last owns them, so they mustn't be
 * read as one particular address outside a review.
 */
const personal: Review = {
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_PERSONAL_DATA],
  photo: { title: 'tagFotoKTP', field: 'idFotoKtp' },
  rows: [
    ['NAME_BORROWER', 'nama'],
    ['KTP', 'noKtp'],
    ['dataJenisKelamin', 'jenisKelamin', value => genders[asText(value)] ?? asText(value)],
    ['place_of_birth', 'tempatLahir'],
    ['birth_date', 'tglLahir', value => millisToDate(asNumber(value))],
    ['LABEL_BLOODTYPE', 'golDarah'],
    ['ADDRESS_BORROWER', 'alamat'],
    ['RT', 'rt'],
    ['RW', 'rw'],
    ['province', 'provinsi'],
    ['city', 'kabupaten'],
    ['sub_district', 'kecamatan'],
    ['village', 'kelurahan'],
    ['LABEL_RELIGION', 'agama'],
    ['LABEL_STATUS_PERKAWINAN', 'statusKawinan'],
    ['LABEL_OCCUPATION', 'perkerjaan'],
    ['LABEL_NATIONALITY', 'kewarganegaraan'],
    ['VALID_PERIOD_KTP', 'validPeriod'],
  ],
};

export const ReviewDataBank = () => <ReviewPage review={bank} />;
export const ReviewDataInformasiPribadi = () => <ReviewPage review={domicile} />;
export const ReviewDataPekerjaan = () => <ReviewPage review={employment} />;
export const ReviewDataPribadi = () => <ReviewPage review={personal} />;

/**
 * Reads one contact; `loadContacts` drops an entry for which this gives null or undefined, and
 * keeps the others.
 */
const readContact = recordOf({ name: asText, contactNo: asText, relationship: asText });

/**
 * Unlike `loadReview`, it gives no refusal back: the page opens all the same and says that there
 * are no contacts.
 */
async function loadContacts() {
  const answer = await postAPIEncryptV2(Endpoints.BORROWER_SHOW_KERABAT, {
    data: { username: loginStore.telephone, ...withProduct() },
    reads: recordOf({ contacts: sent => asRecords(sent).flatMap(contact => readContact(contact) ?? []) }),
  });
  // No answer came, so nothing is known about the contacts and the store keeps what it had.
  if (answer.kind === 'none') return undefined;
  // A refusal, such as "EMPTY", leaves the list empty.
  uplReviewStore.contacts = accepted(answer)?.value.contacts ?? [];
  // Only says that the page can be drawn; the contacts themselves are read from the store.
  return true;
}

/** The people whom the borrower has named. */
export const ReviewDataKontakKeluarga = () => (
  <Loaded title="summary_data" back={openChecklist} load={loadContacts}>
    {() => (
      <ReviewFrame>
        {uplReviewStore.contacts.length === 0 && (
          <Text textLabel={t('dataFamilyTitleNull')} kind="body" textFontAlign="center" />
        )}
        {uplReviewStore.contacts.map(({ name, contactNo, relationship }, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list only shows
          <View key={at} style={styles.contact}>
            <ValueRow label={t('borrowerDataKerabatNamaKontak')} value={name} />
            <ValueRow label="Nomor Telepon" value={contactNo} />
            <ValueRow label="Hubungan dengan kerabat" value={relationship} />
          </View>
        ))}
      </ReviewFrame>
    )}
  </Loaded>
);

const styles = StyleSheet.create({
  contact: { gap: 8, padding: 16, borderRadius: Sizes.bdr_rds_4, backgroundColor: Colors.WHITE_GREY },
});
