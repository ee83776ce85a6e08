import { createPersonalStore } from '../createStore';
import { emptyAddress } from './emptyAddress';

/** Where somebody works. */
export const emptyEmployment = () => ({
  employeeCardId: '' as string | number,
  officeName: '',
  officeNameErr: '',
  industry: '',
  industryErr: '',
  industryCode: '' as string | number,
  industryCodeErr: '',
  /** As shown, digits grouped */
  salary: '',
  salaryErr: '',
  /** Day of the month */
  salaryPaymentDate: '',
  salaryPaymentDateErr: '',
  job: '',
  jobErr: '',
  jobId: '' as string | number,
  officePhone: '',
  officePhoneErr: '',
  employmentStatus: '',
  employmentStatusErr: '',
  employmentStatusId: '' as string | number,
  workingExperience: '',
  workingExperienceErr: '',
  workingExperienceId: '' as string | number,
  workingExperienceMonthErr: '',
  workingExperienceYearErr: '',
  workExperienceYear: null as number | null,
  workExperienceMonth: null as number | null,
  workExperienceYearName: '',
  workExperienceMonthName: '',
  workExperienceSplit: [] as string[],

  // Office address
  ...emptyAddress(),
});

/** The employment data of the product in progress. */
export const dformDataEmployeeStore = createPersonalStore(emptyEmployment);
