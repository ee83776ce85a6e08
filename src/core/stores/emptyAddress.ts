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

/** Where somebody lives, apart from the address on his ID card, and his household. */
export const emptyDomicile = () => ({
  streetName2: '',
  rt2: '',
  rw2: '',
  province2: '',
  city2: '',
  subDistrict2: '',
  village2: '',
  zipCode2: '',
  statusTempatTinggal: '',
  statusTempatTinggalVal: '' as string | number,
  lamaTinggal: '',
  lamaTinggalVal: '' as string | number,
  education: '',
  educationVal: '' as string | number,
  motherName: '',
});
