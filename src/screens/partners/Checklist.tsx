import { openOutcome, RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { whileLoading } from '../../core/overlays/whileLoading';
import { PermissionCameraLocationExt } from '../../core/permissions';
import { productInProgress } from '../../core/productInProgress';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { ResultPage, useFiling } from '../../features/loans';
import { findItem, loadLookup } from '../../features/lookups';
import { ChecklistPage } from '../../features/registration';
import { t } from '../../i18n/t';
import { accepted } from '../../network/accepted';
import { isSuccess } from '../../network/answer';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { secureSubmit } from '../../network/secureSubmit';
import { personal } from './sections';
import { useLoanForm } from './useLoanForm';

/** No form asks for the blood type, but the save brings it back, written as the server's list has it. */
async function loadPersonal() {
  const [isLoaded, bloodTypes = []] = await Promise.all([personal.load(), loadLookup('bloodType')]);
  const known = findItem(bloodTypes, onBoardingBorrowerStore.bloodType);
  if (known) onBoardingBorrowerStore.bloodType = known.pickerName;
  return isLoaded;
}

async function openPersonal() {
  if ((await whileLoading(loadPersonal(), 'kit_loading_data')) && (await PermissionCameraLocationExt())) {
    RouterDirector('REGISTRATION_PHOTOS_UPLOAD', { data: { fromWhere: 'DATA_PERSONAL' } });
  }
}

/** The sections of the collateral loan's registration. Once they are complete, they are handed in for a limit. */
export function OmbrevixRegistrationNavigator() {
  const { file, unknownOutcome } = useFiling('limit');

  async function askForLimit() {
    if (!accepted(await whileLoading(postAPIEncryptV2(Endpoints.OMBREVIX_LIST_DATA_SUBMIT)))) return;
    const request = { loanProductId: productInProgress().id };
    // A refusal has its page too.
    const answer = await file(options => secureSubmit('OMBREVIX_LOAN_LIST_SUBMIT', request, options), {
      accepts: Boolean,
    });
    if (answer) openOutcome('OMBREVIX_PENGAJUAN_PLAFON_RESULT', { data: answer });
  }
  return (
    <>
      <ChecklistPage
        list={[postAPIEncryptV2, Endpoints.OMBREVIX_LIST_DATA]}
        open={{
          PERSONAL_DATA_TITLE: openPersonal,
          PERSONAL_BANK_DATA_TITLE: () => RouterDirector('OMBREVIX_DATA_BANK'),
          PERSONAL_FAMILY_CONTACT_DATA_TITLE: () => RouterDirector('OMBREVIX_DATA_FAMILY_1'),
        }}
        submit={askForLimit}
        then="then_loan"
      />
      {unknownOutcome}
    </>
  );
}

/** What the server said to it. The way on is the loan form, whose own gate knows who may apply. */
export function OmbrevixCreatePlafonResult({ data }: ScreenParams['OmbrevixCreatePlafonResult']) {
  const { buttonOmbrevixCreateLoan, updateQuestion } = useLoanForm();
  const isGranted = isSuccess(data);
  return (
    <>
      <ResultPage
        title="plafon_filling_data"
        standing={isGranted ? 'approved' : 'refused'}
        message={data.message}
        line={isGranted ? { text: t('next_step', { step: t('then_loan') }) } : undefined}
        button="submit_button"
        next={buttonOmbrevixCreateLoan}
      />
      {updateQuestion}
    </>
  );
}
