/*
 * Ties the draft of a borrower's job to the server's names, one row per field, and hands the rows
 * with the caller's settings to `createSection`. Rows that need another form on the way name a
 * conversion in `as`; the caller may replace that of the pay day, which is `count` by default. The
 * length of work is two fields in the draft but one text on the server, so its two rows only load,
 * and `sends` puts the text together for saving.
 */
import type { dformDataEmployeeStore } from '../../core/stores/dformDataEmployeeStore';
import { type Conversion, count, countBefore, id, photoId, rupiah } from './conversions';
import { createSection, type Section, type SectionSettings } from './createSection';
import type { JobDraft } from './fields';
import { withUsername } from './sectionDraft';

type EmploymentDraft = JobDraft & Pick<typeof dformDataEmployeeStore, 'employeeCardId'>;

/** Where the borrower works, and the card that proves it. Products differ in their calls. */
export const employmentSection = ({
  payDay = count,
  ...settings
}: Omit<SectionSettings<EmploymentDraft>, 'name' | 'rows'> & { payDay?: Conversion }): Section<EmploymentDraft> =>
  createSection({
    name: 'employment',
    rows: {
      employeeCardId: { load: 'employeeCardId', save: 'employeeCardId', as: photoId },
      officeName: 'officeName',
      industry: 'industry',
      salary: { load: 'salary', save: 'salary', as: rupiah },
      salaryPaymentDate: { load: 'salaryPaymentDate', save: 'salaryPaymentDate', as: payDay },
      streetName: 'officeAddress',
      rt: 'officeAddressRt',
      rw: 'officeAddressRw',
      province: 'officeAddressProvince',
      city: 'officeAddressCity',
      subDistrict: 'officeAddressSubdistrict',
      village: 'officeAddressVillage',
      zipCode: 'officeAddressPostCode',
      job: {},
      jobId: { load: 'positionId', save: 'positionId', as: id },
      officePhone: 'officePhone',
      employmentStatus: {},
      employmentStatusId: { load: 'employmentStatusId', save: 'employmentStatusId', as: id },
      // "3 TAHUN,11 BULAN"
      workExperienceYearName: { load: 'workingExperience', as: countBefore('TAHUN') },
      workExperienceMonthName: { load: 'workingExperience', as: countBefore('BULAN') },
    },
    sends: () => {
      // Read when `sends` is called, not when the section is made, so the draft's present values
      // count. Years "3" and months "11" give "3 TAHUN,11 BULAN", the form that the two
      // `countBefore` rows take apart; change both sides together.
      const { workExperienceYearName: years, workExperienceMonthName: months } = settings.draft;
      const workingExperience = `${years} TAHUN,${months} BULAN`;
      return { ...withUsername(), employeeCategory: 'NAME_TAG', workingExperience };
    },
    ...settings,
  });
