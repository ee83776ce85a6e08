/** Events of the marketing service. */
export const NetcoreEventNames = {
  nc_on_signup: 'on signup',
  nc_on_dashboard: 'on dashboard',
  nc_on_simulation_loan: 'on simulation loan',
  nc_on_personal_data: 'on personal data',
  nc_on_employee_data: 'on employee data',
  nc_on_bank_data: 'on bank data',
  nc_on_contacts_data: 'on contacts data',
  nc_on_create_loan: 'on create loan',
  nc_on_loan_submited: 'on loan submited',
  /** A status that callers pass, not an event. */
  nc_success: 'SUCCESS',
  nc_on_application_submitted: 'on application submitted',
  nc_on_upgrade_plafon: 'on upgrade plafon',
  nc_on_submit_upgrade_plafon: 'on submit upgrade plafon',
} as const;

/**
 * A union of the values, so callers write 'on dashboard' and not nc_on_dashboard. Exclude takes
 * the status out, so it can't be passed as an event. Without `as const` the values would widen to
 * string and nothing would be checked.
 */
export type NetcoreEvent = Exclude<(typeof NetcoreEventNames)[keyof typeof NetcoreEventNames], 'SUCCESS'>;
