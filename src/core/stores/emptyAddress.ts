/** The fields of an address, each with the message shown under it. */
export const emptyAddress = () => ({
  streetName: '',
  streetNameErr: '',
  rt: '',
  rtErr: '',
  rw: '',
  rwErr: '',
  province: '',
  provinceErr: '',
  city: '',
  cityErr: '',
  subDistrict: '',
  subDistrictErr: '',
  village: '',
  villageErr: '',
  zipCode: '',
  zipCodeErr: '',
});
