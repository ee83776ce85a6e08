import { createPersonalStore } from '../createStore';
import { emptyAddress } from './emptyAddress';

/** Where somebody works. */
export const emptyEmployment = () => ({
  employeeCardId: '' as string | number,
  officeName: '',
  industry: '',
  /** As shown, digits grouped */
  salary: '',
  /** Day of the month */
  salaryPaymentDate: '',
  job: '',
  jobId: '' as string | number,
  officePhone: '',
  employmentStatus: '',
  employmentStatusId: '' as string | number,
  workExperienceYearName: '',
  workExperienceMonthName: '',

  // Office address
  ...emptyAddress(),
});

/** The employment data of the product in progress. */
export const dformDataEmployeeStore = createPersonalStore(emptyEmployment);
