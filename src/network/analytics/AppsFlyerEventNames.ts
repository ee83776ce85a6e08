/** Events of the install-attribution service. */
export const AppsFlyerEventNames = {
  register: 'register',
  login: 'login',
  dashboard_login: 'dashboard_login',
  ksv_check_status_dashboard: 'ksv_check_status_dashboard',
  ksv_load_registration_form: 'ksv_load_registration_form',
  ksv_load_registration_form_submit: 'ksv_load_registration_form_submit',
  ksv_reg_personal_data: 'ksv_reg_personal_data',
  ksv_reg_personal_information: 'ksv_reg_personal_information',
  ksv_reg_employment: 'ksv_reg_employment',
  ksv_reg_bank: 'ksv_reg_bank',
  ksv_reg_family_contact: 'ksv_reg_family_contact',
  ksv_reg_photos_data: 'ksv_reg_photos_data',
  ksv_reg_online_activity: 'ksv_reg_online_activity',
  ksv_create_loan: 'ksv_create_loan',
  ksv_check_upgrade: 'ksv_check_upgrade',
  ksv_review_upgrade: 'ksv_review_upgrade',
  ksv_submit_upgrade: 'ksv_submit_upgrade',
} as const;

/**
 * A union of the keys, not the values. appsFlyerTrackEvent sends the key itself and
 * appsFlyerTrackStatus builds a field name from it, so ksv_reg_bank goes out with
 * ksv_reg_bank_status. Changing only a value in the table therefore changes nothing that is sent.
 */
export type AppsFlyerEvent = keyof typeof AppsFlyerEventNames;
