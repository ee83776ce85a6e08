/** The key that enciphers what is sent and answered: the long one, or the push token. */
export type Key = 'long' | 'push' | 'none';

/**
 * - `apart`: has nothing to do with what the server keeps of the borrower: lists and texts for everybody, uploads, codes.
 *   A lost one is sent once more, as are the next two.
 * - `load`: tells what the server keeps. Whatever was sent meanwhile makes it ask anew before anybody sees its answer.
 * - `save`: changes that, the same way again when it is repeated.
 * - `attempt`: the server counts it, as it does a PIN, or its moment passes. Only the borrower makes another.
 * - `submit`: moves money, files an application, changes a credential or posts a message. A lost one may have been
 *   carried out, so it is never sent again by itself.
 */
export type Kind = 'apart' | 'load' | 'save' | 'attempt' | 'submit';

/**
 * Makes rows in two steps: the outer call fixes the kind, the inner one takes the key and path of
 * one endpoint. So `as('load')('push', 'validations/checkPassword')` gives a row with that path,
 * the key 'push' and the kind 'load'. The `const` type parameters keep key and kind as literal
 * types. Widened to string, they would leave `Endpoints`, `EndpointName` and `cipherOf` nothing by
 * which to tell endpoints apart. The path is a plain string to the compiler. 'either' is allowed
 * beside the real keys for endpoints that may be sent under the long key or the push token; `Keys`
 * splits it later.
 */
const as =
  <const Of extends Kind>(kind: Of) =>
  <const Under extends Key | 'either'>(key: Under, path: string) => ({ path, key, kind });
/**
 * The makers must stand above `rows`, which calls them while the module loads: a `const` that is
 * read before its line has run throws. Names and calls are matched by position, and each name gets
 * the type of its own kind. If the order is changed on one side alone, nothing fails on this line,
 * but all rows made by the swapped names carry the wrong kind: USERINFO3 would become a save, and
 * `kindOf` would report it as one. A new kind needs a maker here, a member in `Kind` and a place
 * in the list that `kindOf` searches.
 */
const [apart, load, save] = [as('apart'), as('load'), as('save')];
/**
 * The choice between these two also decides what a caller may pass. Only 'submit' matches the
 * first form of `Post` in clients.ts, which takes a `Submission`. A row made by `attempt`, such as
 * VALIDATION_PIN, falls to the second form, where whatever only a submission may have must be
 * undefined. So an endpoint that moves money belongs to `submit`, even though an attempt isn't
 * repeated by itself either. 'submit' is also what `kindOf` answers for a path that it finds under
 * no kind, for instance the path of IMAGE, which only `bare` has made.
 */
const [attempt, submit] = [as('attempt'), as('submit')];

/** No client takes a path without key and kind. */
const bare = (path: string) => ({ path, key: 'unknown', kind: 'unknown' }) as const;

/**
 * All that the app knows of an endpoint. The paths, letter case included, are part of the wire protocol; each is
 * appended to a base that ends with "/".
 */
const rows = {
  // Session, keys, devices and menus
  Mervani: apart('long', 'kvra-050319/kelvo45'),
  SESSION: apart('none', 'kvra-050319/session'),
  SINGLE_LOGIN_CHECKING: attempt('none', 'borrower/login/singlelogin'),
  DEVICE_CHECKING: apart('none', 'mobilecloudmessage/api/device/checkingV6'),
  DEVICE_INSERT: apart('none', 'mobilecloudmessage/api/device/insertV4'),
  DEVICE_ACTIVE: apart('none', 'mobilecloudmessage/api/device/activeV2'),
  DEVICE_INACTIVE: apart('none', 'mobilecloudmessage/api/device/inactivev2'),
  STATUS_MENU: apart('none', 'user/mobileConfig/statusMenu'),
  USERINFO3: load('push', 'user/information/informationuserv3'),

  // Sign-in, sign-up and account
  BORROWER_LOGIN_ENCRYPT: attempt('push', 'borrower/login/loginborrowerv5'),
  SIGN_UP_BORROWER: submit('push', 'borrower/users/signupv3'),
  CHECK_EMAIL: load('none', 'validations/checkEmail'),
  CHECK_CONTACT_NUMBER: load('none', 'validations/checkContactNumber'),
  CHECK_PASSWORD: load('push', 'validations/checkPassword'),
  CHANGE_PASSWORDS_ENCRYPT3: submit('push', 'user/change/changepasswordencryptv3'),
  FORGOT_PASSWORD_EMAIL: submit('push', 'other/passwordmanagement/forgotpasswordviaemailv3'),
  FORGOT_PASSWORD_EMAIL_NO_LOGIN: submit('push', 'other/passwordmanagement/forgotpassloginv3'),
  CHANGE_EMAIL2: submit('push', 'other/change/changeemailv3'),
  PUSH_NOTIF_LOGIN: attempt('none', 'push/notification/newlogin'),
  PUSH_NOTIF_CHANGE_EMAIL: apart('none', 'push/notification/changeemail'),
  PUSH_NOTIF_CHANGE_PASSWORD: apart('none', 'push/notification/changepassword'),
  PUSH_NOTIF_RESET_PASSWORD: apart('none', 'push/notification/resetpassword'),
  PUSH_NOTIF_CHANGE_PIN: apart('none', 'push/notification/changepin'),

  // PIN
  REQUEST_PIN: submit('none', 'other/request/requestpin'),
  IS_HAVE_PIN: load('none', 'validations/alreadyhavepin'),
  VALIDATION_PIN: attempt('push', 'validations/checkpinv3'),
  VALIDATION_PASSWORD_IS_MATCH: attempt('push', 'validations/passwordvalidationv3'),
  CREATE_PIN: submit('push', 'user/pin/createpinv3'),
  CHANGE_PIN_ENCRYPT3: submit('push', 'user/pin/changepinv3'),
  FORGOT_PIN: submit('push', 'user/pin/forgotpinv3'),
  GET_URL_FORGOT_PASS: apart('push', 'user/pin/forgotpinweb'),
  GET_URL_WHAT_IS_PIN: apart('none', 'user/pin/whatispin'),

  // OTP
  BORROWER_OTP_CONFIG: apart('push', 'borrower/otp/otpconfigv3'),
  BORROWER_OTP_SENDV3: apart('push', 'borrower/otp/sendv3'),
  BORROWER_OTP_SEND_BY_EMAIL: apart('none', 'borrower/otp/sendbyemail'),
  BORROWER_OTP_VALID: attempt('push', 'borrower/otp/validv3'),
  BORROWER_OTP_VALID2: attempt('push', 'borrower/otp/validv4'),

  // Dashboard, product menu and banners
  BORROWER_POPULATE_PRODUCT_CODE: load('long', 'borrower/dashboard/loanproductsetupv3'),
  BORROWER_POPULATE_PRODUCT_CODE_V1: load('none', 'borrower/dashboard/loanproductsetup'),
  BORROWER_LOAN_NAVIGATOR_LIST: load('long', 'borrower/dashboard/applyloanproductlistv4'),
  BORROWER_LOAN_NAVIGATOR_LIST_NO_LOGIN: apart('long', 'borrower/dashboard/applyloanproductlistnologinv4'),
  DASHBOARD_STATISTIC: apart('none', 'borrower/dashboard/statisticv2'),
  DASHBOARD_TKB: apart('none', 'borrower/dashboard/operationalsetup'),
  DASHBOARD_CHECK_LOAN_PROCESS: load('long', 'borrower/payment/loanchecktransferv4'),
  CHECK_PROVIDER: load('long', 'borrower/dashboard/checkproviderv3'),
  BANNER_LIST_OFFLINE: apart('none', 'other/banner/urllistv3'),
  SAVE_BANNER_LIST_OFFLINE_2: apart('none', 'other/banner/listadsv4'),
  CHECK_UPDATE_BANNER_OFFLINE: apart('none', 'other/banner/checkchangeonv3'),

  // Static pages
  TNC_HTML: apart('none', 'other/policies/terms'),
  PRIVACY_HTML: apart('none', 'other/policies/privacy'),
  ATT_HTML: apart('none', 'other/policies/attention'),

  // Picker lists
  BORROWER_LIST_BLOODTYPE: apart('none', 'borrower/lookup/lookupbloodtype'),
  BORROWER_LIST_RELIGION: apart('none', 'borrower/lookup/lookupreligion'),
  BORROWER_LIST_EDUCATION: apart('none', 'borrower/lookup/lookupeducation'),
  BORROWER_LIST_PERKAWINAN: apart('none', 'borrower/lookup/lookupmarried'),
  BORROWER_LIST_KEWARNEGARAAN: apart('none', 'borrower/lookup/lookupnationalitytype'),
  BORROWER_LIST_PEKERJAAN: apart('none', 'borrower/lookup/lookupposition'),
  LOOKUP_JOB_UPL: apart('none', 'borrower/lookup/lookupjob'),
  CATEGORY_EMPLOYMENT_STATUS: apart('none', 'borrower/lookup/lookupemploystatus'),
  CATEGORY_KEKERABATAN: apart('none', 'borrower/lookup/lookupcontactrelationship'),
  CATEGORY_BUSINESS_UNIT: apart('none', 'borrower/lookup/lookupbusinessunit'),
  CATEGORY_LAMA_USAHA_2_TAHUN: apart('none', 'borrower/lookup/lookupbussinesstartyear'),
  CATEGORY_STATUS_TEMPAT_USAHA: apart('none', 'borrower/lookup/lookupbusinesslocation'),
  BORROWER_STATUS_TEMPAT_TINGGAL: apart('none', 'borrower/lookup/lookuppropertystatus'),
  BORROWER_LAMA_TINGGAL: apart('none', 'borrower/lookup/lookuplongstay'),
  BORROWER_DROP_LOAN_FOR_V2: apart('none', 'borrower/lookup/lookuppurposeloanpulsa'),
  BORROWER_DROP_MONEY_SOURCE_V2: apart('none', 'borrower/lookup/lookupsourcepaymentpulsa'),
  BORROWER_DROP_LOAN_FOR_UPL_NEW: apart('none', 'borrower/lookup/lookuppurposeloan'),
  BORROWER_DROP_MONEY_SOURCE_NEW: apart('none', 'borrower/lookup/lookupsourcepayment'),
  BORROWER_GET_LIST_BANK: apart('none', 'other/listofbank/ListOfBank'),

  // Addresses
  LENDER_DATA_PROVINCE: apart('none', 'other/address/province'),
  LENDER_DATA_CITY: apart('none', 'other/address/city'),
  LENDER_DATA_DISTRICT: apart('none', 'other/address/district'),
  LENDER_DATA_VILLAGE: apart('none', 'other/address/village'),
  CITY_LOOKUP: apart('none', 'other/address/provincecitycode'),
  BORROWER_UPL_ZIPCODE_ADDRESS: apart('none', 'other/address/postalcodedetail'),

  // Phone-credit trader: registration, limit and loan
  CHECK_STATUS_CREATE_LOAN_PEDAGANG_PULSA: load('long', 'borrower/createloan/check/applyloandatacheckingv3'),
  BORROWER_LIST_VALIDATION: load('push', 'borrower/loanregistration/loansubmissionlistv3'),
  CHECK_AGE_SERVER: load('either', 'borrower/loanregistration/isvalidagev3'),
  BORROWER_SHOW_PERSONAL_DATA: load('push', 'borrower/loanregistration/showpersonaldatav3'),
  BORROWER_SAVE_PERSONAL_DATA: save('long', 'borrower/loanregistration/savepersonaldatav3'),
  BORROWER_SHOW_KERABAT: load('push', 'borrower/loanregistration/showfamilydatav3'),
  BORROWER_SAVE_KERABAT: save('push', 'borrower/loanregistration/savefamilydatav3'),
  BORROWER_SHOW_DATA_USAHA: load('push', 'borrower/loanregistration/showbusinessdatav3'),
  BORROWER_SAVE_DATA_USAHA: save('long', 'borrower/loanregistration/savebusinessdatav3'),
  BORROWER_CHECK_DATA: load('push', 'borrower/loanregistration/isvalidsubmitloanv3'),
  LOAN_LIST: load('long', 'borrower/loanregistration/lookuploanceilingv3'),
  LOAN_SUBMIT3: submit('long', 'borrower/loanregistration/submitloanceilingv3'),
  BORROWER_DROP_TENORV2: load('long', 'borrower/createloan/tenorlistv3'),
  BORROWER_NILAI_PINJAMAN: load('long', 'borrower/createloan/valueofloanlistv3'),
  BORROWER_NILAI_PENCAIRAN_PULSA: load('long', 'borrower/createloan/netvalueofloanv3'),
  BORROWER_NILAI_PENCAIRAN_PULSA_NO_LOGIN: apart('long', 'borrower/createloan/detailloanpulsav3'),
  BORROWER_APPLY_LOAN2: submit('long', 'borrower/createloan/applyloanv3'),
  BORROWER_CHECK_UPGRADE_PLAFON: load('long', 'borrower/upgradeloan/checkupgradeplafonv3'),
  BORROWER_UPGRADE_PLAFON_DATA: load('long', 'borrower/upgradeloan/dataupgradeplafonuserrnv3'),
  BORROWER_UPGRADE_PLAFON_PROCESS2: submit('long', 'borrower/upgradeloan/processupgradeplafonrnv3'),

  // Cash loan (UPL)
  BORROWER_CHECK_STATUS_CREATE_LOAN_UPL: load('push', 'borrower/createloan/check/applyloanuplcheckingv4'),
  BORROWER_LIST_VALIDATION_UPL: load('push', 'borrower/uplregistration/uplsubmissionlistv5'),
  CHECK_USER_COMPANY: load('long', 'borrower/uplregistration/checkuserpeminjamv3'),
  SHOW_PERSONAL_DATA_UPL: load('push', 'borrower/uplregistration/personalupldatav5'),
  SAVE_PERSONAL_DATA_UPL: save('push', 'borrower/uplregistration/savepersonaluplv5'),
  BORROWER_UPL_SHOW_DOMISILI: load('push', 'borrower/uplregistration/personalresidencedatav3'),
  BORROWER_UPL_SAVE_DOMISILI: save('push', 'borrower/uplregistration/savepersonalresidencev3'),
  BORROWER_SHOW_EMPLOYMENT: load('push', 'borrower/uplregistration/personalemploymentdatav3'),
  BORROWER_UPL_SAVE_EMPLOYMENT: save('push', 'borrower/uplregistration/savepersonalemploymentv5'),
  BORROWER_UPL_SHOW_DATA_BANK: load('either', 'borrower/uplregistration/personalbankdatav3'),
  BORROWER_UPL_SAVE_DATA_BANK: save('either', 'borrower/uplregistration/savepersonalbankv3'),
  UPL_PERSONAL_PHOTOS_DOCUMENTS: load('push', 'borrower/uplregistration/personaldocumentscheckingv3'),
  UPL_PERSONAL_CHECK_PHOTOS_DOCUMENTS: load('long', 'borrower/uplregistration/isvalidsubmitdocument'),
  UPL_PERSONAL_SAVE_DOCUMENTS: save('push', 'borrower/uplregistration/savepersonaldocumentsv3'),
  UPL_SUBMIT: submit('push', 'borrower/uplregistration/submitloanuplv5'),
  BORROWER_AMOUNT_SLIDER: load('push', 'borrower/createholvira/amountscalarv3'),
  BORROWER_TENOR_SLIDER: load('push', 'borrower/createholvira/tenorscalarv4'),
  BORROWER_TENOR_SLIDER_NO_LOGIN: apart('long', 'borrower/createholvira/tenorscalarnologinv3'),
  BORROWER_DETAIL_NILAI_PENCAIRAN_UPL: load('push', 'borrower/createholvira/netvalueofloanuplv3'),
  BORROWER_DETAIL_NILAI_PENCAIRAN_UPL_NO_LOGIN: apart('push', 'borrower/createholvira/detailloanuplv3'),
  BORROWER_APPLY_LOAN_UPL2: submit('push', 'borrower/createholvira/applyloanuplv3_1'),
  CHECK_UPGRADE_PAGU_UPL: load('push', 'borrower/upgradeloanupl/checkupgradeplafonuplv3'),
  PROCESS_UPGRADE_PAGU_UPL: submit('push', 'borrower/upgradeloanupl/processupgradeplafonuplv3'),

  // ID-card recognition, photos and images
  ON_OFF_OCR: load('push', 'borrower/accountocr/isaccountocrsetup'),
  SAVE_OCR_DATA: save('push', 'borrower/accountocr/saveocraccountv3'),
  IS_EDITED_OCR_DATA: save('push', 'borrower/accountocr/iseditocraccountv3'),
  UPLOAD_IMAGE_TO_ID: apart('none', 'other/image/insertAndUpdateImage'),
  UPLOAD_IMAGE_LAT_LONG: apart('none', 'other/image/insertimagelatlong'),
  INSERT_IMAGE_INVOICE: save('long', 'other/image/insertimagelatlongv3'),
  FACE_IS_ALIVE: apart('none', 'mface/api/photo/alive2'),
  IMAGE: bare('other/imageloadv3?ae='),

  // Repayment, withdrawal and history
  BORROWER_HOW_TO_PAY_LIST_DASHBOARD: load('long', 'borrower/payment/loandashboardhistoryv3'),
  BORROWER_HOW_TO_PAY_LIST: load('long', 'borrower/payment/loantransferhistoryv3'),
  BORROWER_LIST_HOW_TO_PAY: apart('none', 'borrower/payment/loanpaymentmethod'),
  BORROWER_ACTIVE_LOAN_LIST: load('long', 'borrower/payment/loanactivedhistoryv3'),
  INSTALLMENT_LOAN_ACTIVE: load('long', 'borrower/payment/amorpopup'),
  AMOR_HISTORY: load('long', 'borrower/loan/installmenthistoryv3'),
  BORROWER_LOAN_HISTORY: load('long', 'borrower/loan/historyv3_1'),
  NEW_LOOKUP_HISTORY: apart('none', 'borrower/loan/filterhistory'),
  BORROWER_SALDO_VA: load('long', 'borrower/otherliabilities/saldovav3'),

  // Prepaid purchases
  BORROWER_GET_WALLET: load('push', 'transaction/prepaid/lastbalancev3'),
  CHECK_STATUS_LOAN_FOR_PURCHASE_PREPAID: load('long', 'borrower/createloan/check/applytransactionpulsacheckingv3'),
  ACTIVE_MENU_UE: apart('none', 'transaction/prepaid/checkActiveMenu'),
  PREPAID_PURCHASE_SIMULATION: apart('none', 'transaction/prepaid/checkMenuSimulation'),
  PURCHASE_LIST_PLN: load('long', 'transaction/prepaid/listproductv3'),
  PURCHASE_PLN_PRICE: load('long', 'transaction/prepaid/productpricev3'),
  PURCHASE_INQUIRY_PLN: load('long', 'transaction/prepaid/inquiryborrowerv3'),
  PURCHASE_SAVE_PLN: submit('long', 'transaction/prepaid/sendsecurev3'),
  PURCHASE_PULSA_ACTIVEPRODUCT: load('long', 'transaction/prepaid/producttypev3'),
  PURCHASE_PULSA_LIST: load('long', 'transaction/prepaid/productproviderv3'),
  PURCHASE_PULSA_PRICE: load('long', 'transaction/prepaid/productpricev3'),
  PURCHASE_PULSA_IMAGE: apart('none', 'transaction/prepaid/providerimage'),
  PURCHASE_PULSA_SEND3: submit('long', 'transaction/prepaid/sendsecurev3'),
  PURCHASE_EMONEY_PRICE: load('long', 'transaction/prepaid/productpricev3'),
  CHECK_LIMIT_EMONEY: load('none', 'transaction/prepaid/checkLimitTransaction'),
  PURCHASE_HISTORY: load('none', 'transaction/prepaid/historyTransaction'),
  PURCHASE_PULSA_HISTORY: load('none', 'transaction/prepaid/historyv2'),
  PURCHASE_PULSA_HISTORY_FILTER: apart('none', 'transaction/prepaid/filterhistory'),
  ADD_FAVORITE_PREPAID: submit('long', 'transaction/prepaid/addfavorite'),
  DLT_FAVORITE_PREPAID: save('long', 'transaction/prepaid/deletefavorite'),
  LIST_FAVORTIE_PREPAID: load('long', 'transaction/prepaid/listfavorite'),
  PURCHASE_PULSA_ACTIVEPRODUCT_NO_LOGIN: apart('long', 'simulation/transaction/producttypesimulationv3'),
  PURCHASE_PULSA_LIST_NO_LOGIN: apart('long', 'simulation/transaction/productprovidersimulationv3'),
  PURCHASE_PULSA_PRICE_NO_LOGIN: apart('long', 'simulation/transaction/productpricesimulationv3'),
  PURCHASE_LIST_PLN_NO_LOGIN: apart('long', 'simulation/transaction/listproductsimulationv3'),
  PURCHASE_PLN_PRICE_NO_LOGIN: apart('long', 'simulation/transaction/productpricesimulationv3'),

  // Paylater
  BORROWER_CHECK_STATUS_CREATE_LOAN_PAYLATER: load('long', 'borrower/createloan/check/applypaylaterdatacheckingv3'),
  PAYLATER_SUBMISSIONLIST: load('long', 'borrower/paylaterregistration/paylatersubmissionlistv3'),
  SHOW_PERSONAL_DATA_PAYLATER: load('long', 'borrower/paylaterregistration/personalpaylaterv3'),
  SAVE_PERSONAL_DATA_PAYLATER: save('long', 'borrower/paylaterregistration/savepersonalpaylaterv3'),
  SHOW_RESIDENCE_DATA_PAYLATER: load('long', 'borrower/paylaterregistration/personalresidencepaylaterv3'),
  SAVE_RESIDENCE_DATA_PAYLATER: save('long', 'borrower/paylaterregistration/savepersonalresidencepaylaterv3'),
  SHOW_EMPLOYEE_DATA_PAYLATER: load('long', 'borrower/paylaterregistration/personalemploypaylaterv3'),
  SAVE_EMPLOYEE_DATA_PAYLATER: save('long', 'borrower/paylaterregistration/savepersonalemploypaylaterv3'),
  SHOW_FAMILY_DATA_PAYLATER: load('long', 'borrower/paylaterregistration/personalfamilypaylaterdatav3'),
  SAVE_FAMILY_DATA_PAYLATER: save('long', 'borrower/paylaterregistration/savepersonalfamilypaylaterv3'),
  BORROWER_PAYLATER_SHOW_DATA_BANK: load('long', 'borrower/paylaterregistration/personalbankpaylaterv3'),
  BORROWER_PAYLATER_SAVE_DATA_BANK: save('long', 'borrower/paylaterregistration/savepersonalbankpaylaterv3'),
  PAYLATER_PERSONAL_PHOTOS_DOCUMENTS2: load('long', 'borrower/paylaterregistration/personaldocumentcheckpaylaterv3'),
  PAYLATER_PERSONAL_CHECK_PHOTOS_DOCUMENTS: load(
    'none',
    'borrower/paylaterregistration/isvalidsubmitdocumentpaylaterv3',
  ),
  PAYLATER_PERSONAL_SAVE_PHOTOS_DOCUMENTS: save('long', 'borrower/paylaterregistration/savepersonaldocumentpaylaterv3'),
  SHOW_CREDITCARD_DATA_PAYLATER: load('long', 'borrower/paylaterregistration/personaldocumentcheckpaylaterCCv3'),
  IS_VALID_CREDITCARD_DATA_PAYLATER: load('none', 'borrower/paylaterregistration/isvalidsubmitdocumentccpaylaterv3'),
  SAVE_CREDITCARD_DATA_PAYLATER: save('long', 'borrower/paylaterregistration/savepersonalcreditcardpaylaterv3'),
  PAYLATER_SUBMIT: submit('long', 'borrower/paylaterregistration/submitloanpaylaterv3'),
  CHECK_PLAFON_PAYLATER: load('long', 'borrower/createpaylater/amountscalarpaylaterv3'),
  DETAIL_LOAN_PAYLATER: load('long', 'borrower/createpaylater/detailloanpaylaterv3'),
  SHOW_INVOICE_PHOTO: load('long', 'borrower/createpaylater/showimageinvoicev3'),
  CREATE_LOAN_PAYLATER: submit('long', 'borrower/createpaylater/applypaylaterv3'),

  // Agriculture and livestock
  APPLY_AGRICULTURAL_DATA_CHECKING: load('long', 'borrower/createloan/check/applyagriculturaldatacheckingv3'),
  LOAD_DATA_REGISTRATION: load('long', 'borrower/loanagricultureregistration/loanagriculturesubmissionlistv3'),
  SHOW_PERSONAL_AGRICULTURE_DATA: load('long', 'borrower/loanagricultureregistration/showpersonalagriculturedatav3'),
  SAVE_PERSONAL_AGRICULTURE_DATA: save('long', 'borrower/loanagricultureregistration/savepersonalagriculturedatav3'),
  SHOW_BUSINESS_AGRICULTURE_DATA: load('long', 'borrower/loanagricultureregistration/showbusinessagriculturedatav3'),
  SAVE_BUSINESS_AGRICULTURE_DATA: save('long', 'borrower/loanagricultureregistration/savebusinessagriculturedatav3'),
  SHOW_FAMILY_AGRICULTURE_DATA: load('long', 'borrower/loanagricultureregistration/showfamilyagriculturedatav3'),
  SAVE_FAMILY_AGRICULTURE_DATA: save('long', 'borrower/loanagricultureregistration/savefamilyagriculturedatav3'),
  SUBMIT_LOAN_CEILING_AGRICULTURE: submit(
    'long',
    'borrower/loanagricultureregistration/submitloanceilingagriculturev3',
  ),
  VALUE_OF_LOAN_AGRICULTURE_LIST: load('long', 'borrower/createagriculture/valueofloanagriculturelistv3'),
  TENOR_LIST_AGRICULTURE: load('long', 'borrower/createagriculture/tenorlistagriculturev3'),
  NET_VALUE_AGRICULTURAL: load('long', 'borrower/createagriculture/netvalueofloanagriculturev3'),
  APPLY_LOAN_AGRICULTURE: submit('long', 'borrower/createagriculture/applyloanagriculturev3'),
  APPLY_LOAN_PETERNAK: submit('long', 'borrower/createagriculture/applyloanagriculturev3'),

  // Partner programmes
  OMBREVIX_CHECK_STATUS_LOAN: load('long', 'borrower/createloan/check/applyloandataombrevixcheckingv3'),
  OMBREVIX_LIST_DATA: load('push', 'borrower/ombrevixregistration/loansubmissionlistombrevixv3'),
  OMBREVIX_LIST_DATA_SUBMIT: load('push', 'borrower/ombrevixregistration/isvalidsubmitloanombrevixv3'),
  OMBREVIX_SHOW_PERSONAL_DATA: load('push', 'borrower/ombrevixregistration/showpersonaldataombrevixv3'),
  OMBREVIX_SAVE_PERSONAL_DATA: save('long', 'borrower/ombrevixregistration/savepersonaldataombrevixv3'),
  OMBREVIX_SHOW_FAMILY_DATA: load('push', 'borrower/ombrevixregistration/showfamilydataombrevixv3'),
  OMBREVIX_SAVE_FAMILY_DATA: save('push', 'borrower/ombrevixregistration/savefamilydataombrevixv3'),
  OMBREVIX_SHOW_BANK_DATA: load('long', 'borrower/ombrevixregistration/personalbankdataombrevixv3'),
  OMBREVIX_SAVE_BANK_DATA: save('long', 'borrower/ombrevixregistration/savepersonalbankombrevixv3'),
  OMBREVIX_LOAN_LIST_SUBMIT: submit('long', 'borrower/ombrevixregistration/submitloanceilingombrevixv3'),
  OMBREVIX_TENOR: load('long', 'borrower/createloan/tenorlistombrevixv3'),
  OMBREVIX_SUBMIT_LOAN: submit('long', 'borrower/createloan/applyombrevixloanv3'),
  CHECK_VALID_PERSONAL: load('long', 'borrower/loanregistration/isvalidpersonalv3'),
  BANK_INFO_ACCOUNT_NEW: load('long', 'other/bank/infoaccountv3'),
  BANK_REGISTRATION_NEW: submit('long', 'other/bank/bankregistrationv3'),

  // Inbox chat and contact
  CHAT_MESSAGELIST_PAGGING: load('long', 'user/dashboard/inbox/messagepagingv3'),
  CHAT_MESSAGEPOSTLIST: load('long', 'user/dashboard/inbox/messagepostlistv3'),
  CHAT_SENDMESSAGEPOST: submit('long', 'user/dashboard/inbox/sendmessagepostv3'),
  CHAT_DELETE: save('long', 'user/dashboard/inbox/deletemessagev3'),
  CONTACT_US: apart('none', 'user/contact/contactUs'),
  CONTACT_USV2: apart('none', 'user/contact/contactusv2'),

  // Kept by name; nothing uses them
  GET_REFERENCE_TEXT: apart('none', 'validations/textregistration'),
  VALIDATION_EMAIL: load('none', 'validations/checkEmail'),
  BORROWER_LOAN_LIST: load('push', 'borrower/otherliabilities/productborrowerv3'),
  BORROWER_WITHDRAW_DANA_PULSA2: submit('push', 'borrower/otherliabilities/topuppulsav3'),
  BORROWER_WITHDRAW_TRANSFER_BANK2: submit('push', 'borrower/otherliabilities/transferbankv3'),
  BORROWER_WITHDRAW_LOAN_PAYMENT2: submit('push', 'borrower/otherliabilities/loanpaymentv3'),
  VALIDATION_PASSWORD: attempt('push', 'validations/checkpasswordv3'),
  BORROWER_CHECK_REGION: load('push', 'borrower/uplregistration/checkregionv3'),
  DEVICE_SIGN_OUT: bare('mobilecloudmessage/api/device/clearinactive'),
  DASHBOARD_MENU_DIRECTION: bare('user/mobileConfig/isShowMenu'),
  DASHBOARD_MENU_DIRECTION_NO_LOGIN: bare('user/mobileConfig/isShowMenuNoLogin'),
  CHECK_ID_CARD_BORROWER: bare('borrower/users/checkidcardnumberminmaxage'),
  CHECK_KTP: bare('other/validation/idCardValidation'),
  FORGOT_PASSWORD_OTP: bare('other/passwordmanagement/sendresetpassword'),
  PROF_UPDATE_PICTURE: bare('other/profilePicture/updateProfilePicture'),
  OTP_CONFIG: bare('user/otp/otpConfig'),
  OTP_SEND: bare('user/otp/send'),
  OTP_VALID: bare('user/otp/valid'),
  OTP_CONFIG_M: bare('user_otpConfig_otpConfig.action'),
  OTP_SEND_M: bare('user_otp_send.action'),
  OTP_VALID_M: bare('user_otp_valid.action'),
  SAVE_BANNER_LIST_OFFLINE: bare('other/banner/listadsv3'),
  CATEGORY_POSITION_JOB_TITLE: bare('borrower/lookup/lookupposition'),
  CATEGORY_LENGTH_OF_WORK: bare('borrower/lookup/lookupworkexperience'),
  CATEGORY_INDUSTRY: bare('borrower/lookup/lookupbusinesstype'),
  CATEGORY_LAMA_USAHA: bare('borrower/lookup/lookupbusinessduration'),
  BORROWER_DROP_LOAN_FOR: bare('borrower/lookup/lookuploanlist'),
  BORROWER_DROP_MONEY_SOURCE: bare('borrower/lookup/lookupsourceoffunds'),
  BORROWER_POSTAL_CODE: bare('other/address/postalcodedetail'),
  BORROWER_NILAI_PENCAIRAN: bare('borrower/createloan/detailloanpulsav3'),
  BORROWER_UPGRADE_PLAFON_PROCESS: bare('borrower/upgradeloan/processupgradeplafonrn'),
  BORROWER_UPL_SHOW_DATA_ALAMAT: bare('borrower/uplregistration/personaladdressdata'),
  BORROWER_UPL_SAVE_PERSONAL_ADDRESS: bare('borrower/uplregistration/savepersonaladdress'),
  BORROWER_NILAI_PENCAIRAN_UPL: bare('borrower/createholvira/netvalueofloanuplv3'),
  UPLOAD_CREDITCARD_IMAGE_PAYLATER: bare('other/image/insertimageauthv3'),
  TESTUPLOAD_CREDITCARD_IMAGE_PAYLATER: bare('other/image/insertimagelatlongCC'),
  CHECK_BLUR: bare('user/image/blurdetection'),
  IMAGE_NON_DECRYPT: bare('other/imageLoad?file_id='),
  PURCHASE_PULSA_SEND: bare('transaction/prepaid/sendsecure'),
  PURCHASE_PULSA_SEND2: bare('transaction/prepaid/sendsecurev2'),
  PREVIOUS_TRANSACTION: bare('transaction/prepaid/showprepaidcustomerlist'),
  IS_VALID_SUBMIT: bare('borrower/paylaterregistration/isvalidsubmitpaylaterv3'),
  PAYLATER_PERSONAL_PHOTOS_DOCUMENTS: bare('borrower/paylaterregistration/personaldocumentpaylaterv3'),
  CHECK_USER_COMPANY_PAYLATER: bare('borrower/uplregistration/checkuserpeminjamv3'),
  OMBREVIX_LOAN_LIST: bare('borrower/ombrevixregistration/lookuploanceilingombrevixv3'),
  CHAT_MESSAGELIST: bare('user/dashboard/inbox/messagelist'),
  CHAT_ARCHIVE: bare('user/dashboard/inbox/archivemessagev3'),
  CHAT_ARCHIVE_MESSAGELIST_PAGGING: bare('user/dashboard/inbox/archivemessagelistpaging'),
  WD_LISTDEPOSIT_M: bare('lender/cashIn/listTypeOfCashIn'),
  WD_WITHDRAW_M: bare('lender/cashOut/withdrawSecure'),
  WD_HISTORY: bare('lender/cashinout/history'),
  CREDIT_CARD_FASPAY: bare('lender/faspay/config'),
  CREDIT_CARD_DEPOSIT_FASPAY: bare('lender/cashIn/depositFaspay'),
};

/**
 * Taken from the table itself, so the types below follow whenever a row is added or changed,
 * without a second list to keep in step. This works because `rows` has no annotation: declared as
 * a record from string to row, it would lose its names, and key and kind would widen to unions.
 * For LOAN_SUBMIT3 the compiler sees the key 'long' and the kind 'submit', for BORROWER_GET_WALLET
 * 'push' and 'load'. Of a path it knows only that it is a string, so it can't notice that
 * PURCHASE_SAVE_PLN and PURCHASE_PULSA_SEND3 share one.
 */
type Rows = typeof rows;
/**
 * The union of all names in the table, those made by `bare` included. `Endpoints` and
 * `EndpointName` are mapped over it, so after a row is renamed, typed uses of the old name stop
 * compiling. It is wider than what may be sent: DEVICE_SIGN_OUT is a `Name` and has its path in
 * `Endpoints`, but `EndpointName<Kind>` leaves it out, because its kind is 'unknown'. Where a name
 * is going to be sent, `EndpointName` is therefore the type to ask for. A name stands for one row;
 * a path may stand for several.
 */
type Name = keyof Rows;

/** The path of an endpoint that is sent under this key, or under any; the compiler alone knows the facts that it carries. */
export type Endpoint<Under extends Key = never, Of = Kind> = string & {
  /**
   * The keys are written as properties, so that an endpoint with more keys fits where fewer are
   * asked for. CHECK_AGE_SERVER carries both `long` and `push`: `postAPIEncrypt`, which asks for
   * `long`, takes it, and so does `postAPIEncryptV2`, which asks for `push`. LOAN_SUBMIT3 has
   * `long` alone, and the second client refuses it. A plain union of keys would turn this round
   * and let one key pass for either. With `never` nothing is asked for, which is how `send` takes
   * endpoints of different keys. The value itself is only a string: reading `under` from it gives
   * undefined.
   */
  readonly under: { readonly [K in Under]: true };
  /**
   * A literal kind fits every union that holds it. CHANGE_EMAIL2 passes as `Endpoint<'push',
   * 'submit'>` and, since `Of` is the whole of `Kind` by default, as a plain `Endpoint<'push'>`
   * too. The other way round fails: an endpoint of which only `Kind` is known can't stand where a
   * submission is asked for. This property also keeps out the rows of `bare`, even where
   * `Endpoint<never>` asks for no key, because their 'unknown' isn't a `Kind`. Like `under`, it
   * can't be read at run time; code that needs the kind then has to ask `kindOf` with the path.
   */
  readonly kind: Of;
};
/**
 * Turns the key of a row into the set of keys under which it may be sent. 'either' becomes 'long'
 * and 'push' but not 'none', so both enciphering clients take BORROWER_UPL_SHOW_DATA_BANK, while
 * `postAPI` refuses it. 'long', 'push' and 'none' pass through `Extract` unchanged. The 'unknown'
 * of `bare` isn't a `Key`, so it becomes `never`, and such an endpoint carries an empty set that
 * satisfies no client with a key of its own. The test for 'either' is needed because that word
 * isn't a `Key` either: `Extract` alone would reduce it to `never` as well.
 */
type Keys<Under> = Under extends 'either' ? 'long' | 'push' : Extract<Under, Key>;

/** The paths by name: what callers hand to a client. */
export const Endpoints = Object.fromEntries(
  Object.entries(rows).map(([name, { path }]) => [name, path]),
) as unknown as {
  /**
   * Gives each name the key and the kind of its own row. LOAN_SUBMIT3 becomes `Endpoint<'long',
   * 'submit'>`, so `postAPIEncrypt` takes it and `postAPIEncryptV2` doesn't compile with it.
   * CHECK_AGE_SERVER becomes `Endpoint<'long' | 'push', 'load'>`. The cast goes through `unknown`
   * because the values are bare strings without these properties, and `Object.fromEntries` knows
   * nothing of the single names. The compiler therefore doesn't check that the code above really
   * yields one path for each name: whoever changes how the object is built has to keep that true.
   */
  readonly [N in Name]: Endpoint<Keys<Rows[N]['key']>, Rows[N]['kind']>;
};

/**
 * The names whose kind is among those asked for. The mapped type gives each name itself or
 * `never`, and indexing it with `Name` gathers the results into a union, from which `never`
 * disappears. `EndpointName<'submit'>` thus holds CHANGE_EMAIL2 and LOAN_SUBMIT3 but not
 * USERINFO3, which is a load. A union works too: 'load' | 'save' gives the names of both.
 * `EndpointName<Kind>` holds every name except those made by `bare`, whose 'unknown' extends no
 * kind. A row that moves to another kind changes this union, and calls that no longer fit stop
 * compiling.
 */
export type EndpointName<Of extends Kind> = { [N in Name]: Rows[N]['kind'] extends Of ? N : never }[Name];

/**
 * Looks the key up by name and not by path, because a path doesn't settle it:
 * BORROWER_NILAI_PENCAIRAN_PULSA_NO_LOGIN has the key 'long', while BORROWER_NILAI_PENCAIRAN has
 * the same path and the key 'unknown'. Names of the second sort are refused by the parameter type,
 * so typed callers never get 'unknown'. The result is as narrow as the name: 'push' for USERINFO3,
 * 'none' for SESSION. For CHECK_AGE_SERVER it is 'either', handed out as it stands. That isn't a
 * `Key`, so the caller still has to choose between the long key and the push token.
 */
export const cipherOf = <N extends EndpointName<Kind>>(name: N): Rows[N]['key'] => rows[name].key;

/**
 * Submissions that change a credential or post a message: what the server says of them can be told, whatever its status.
 * All others move money or file an application.
 */
const tellable: readonly string[] = [
  Endpoints.SIGN_UP_BORROWER,
  Endpoints.CHANGE_PASSWORDS_ENCRYPT3,
  Endpoints.FORGOT_PASSWORD_EMAIL,
  Endpoints.FORGOT_PASSWORD_EMAIL_NO_LOGIN,
  Endpoints.CHANGE_EMAIL2,
  Endpoints.REQUEST_PIN,
  Endpoints.CREATE_PIN,
  Endpoints.CHANGE_PIN_ENCRYPT3,
  Endpoints.FORGOT_PIN,
  Endpoints.ADD_FAVORITE_PREPAID,
  Endpoints.CHAT_SENDMESSAGEPOST,
];
/**
 * Takes the path, not the name, and compares it exactly, letter case included. The path of
 * CHANGE_EMAIL2 gives true, that of LOAN_SUBMIT3 false. False doesn't mean that money moves: a
 * load such as USERINFO3 and an unknown path give it as well, so the answer says something only
 * about a path that is known to be a submission. The list is kept by hand, and no type links it to
 * the rows: a new submission that changes a credential or posts a message counts as not tellable
 * until it is added there.
 */
export const isTellable = (endpoint: string) => tellable.includes(endpoint);

/** Where several names share a path, the strictest kind counts for all. */
export const kindOf = (endpoint: string): Kind =>
  (['submit', 'attempt', 'save', 'load', 'apart'] as const).find(kind =>
    Object.values(rows).some(row => row.path === endpoint && row.kind === kind),
  ) ?? 'submit';
