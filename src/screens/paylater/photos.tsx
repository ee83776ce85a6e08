/*
 * Fits the general photo page to the ID card and the employee card. A Props value ties a photo
 * slot to the line about what comes next and to the screen that follows, and the exported screens
 * spread it into Photo. The way back leads to the checklist from both.
 */
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { PhotoPage } from '../../features/capture/PhotoPage';
import type { PhotoSlot } from '../../features/capture/PhotoSlot';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import { slots } from './registration';

interface Props {
  slot: PhotoSlot;
  line: TextKey;
  next: () => void;
  /** What it is called when it isn't there yet. */
  missing?: string;
}

/** The photo that a section needs before its form. */
export const Photo = ({ slot, line, next, missing }: Props) => (
  <PhotoPage
    slot={slot}
    then={line}
    missing={missing ? { text: t('custom_empty_photo_err', { title: missing }) } : undefined}
    next={next}
    back={() => RouterDirector('PAYLATER_REGISTRATION_NAVIGATOR')}
    showHomeButton={false}
    checksPlaceAfter={0}
  />
);

/**
 * Has no missing text by itself, so Photo passes undefined for it; CardPhoto adds the name that
 * goes into the message.
 */
export const card: Props = {
  slot: slots.ktp,
  line: 'photo_then_personal',
  next: () => RouterDirector('BORROWER_PAYLATER_DATA_PERSONAL_1'),
};
export const employeeCard: Props = {
  slot: slots.employeeCard,
  line: 'photo_then_job',
  next: () => RouterDirector('PAYLATER_DATA_EMPLOYEE_1'),
};

export const CardPhoto = () => <Photo {...card} missing="KTP" />;
export const EmployeeCardPhoto = () => <Photo {...employeeCard} missing="ID CARD" />;
