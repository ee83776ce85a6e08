import { createPersonalStore } from '../../core/createStore';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { type Refusal, unlessRefused } from '../../core/Refusal';
import { showDataPersonalDataFirstCallUPL } from '../../features/cashLoan/showDataPersonalDataFirstCallUPL';
import { type ChecklistSection, loadChecklist } from '../../features/registration';
import { postAPIEncryptBackgroundV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

/** The steps of the application as the server last described them. */
export const stepStore = createPersonalStore(() => ({ steps: [] as ChecklistSection[] }));

export async function loadSteps(): Promise<ChecklistSection[] | Refusal | undefined> {
  const steps = await loadChecklist([postAPIEncryptBackgroundV2, Endpoints.BORROWER_LIST_VALIDATION_UPL]);
  stepStore.steps = unlessRefused(steps) ?? stepStore.steps;
  return steps;
}

const screens = {
  PERSONAL_DATA_TITLE: 'UPL_DATA_PERSONAL',
  PERSONAL_INFORMATION_DATA_TITLE: 'UPL_DATA_PERSONAL_INFORMATION',
  PERSONAL_EMPLOYMENT_DATA_TITLE: 'UPL_DATA_JOB',
  PERSONAL_BANK_DATA_TITLE: 'UPL_DATA_BANK',
  PERSONAL_FAMILY_CONTACT_DATA_TITLE: 'UPL_DATA_CONTACTS',
  PERSONAL_PHOTO_DATA_TITLE: 'UPL_DATA_PHOTOS',
} satisfies Record<string, PlainDestination>;

export type StepCode = keyof typeof screens;

/** Any step opens at any time, and loads what the server has of it. The first one begins with the ID card's photo. */
export function openStep(code: string): void {
  if (code === 'PERSONAL_DATA_TITLE') void showDataPersonalDataFirstCallUPL();
  else if (code in screens) RouterDirector(screens[code as StepCode]);
}

/** What the server still misses, apart from one step. */
export const missingBeside = (here: StepCode) =>
  stepStore.steps.filter(({ code, mandatory, valid }) => mandatory && !valid && code !== here);
