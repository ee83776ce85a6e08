/** On the ID card, of a business or of an office. */
export const emptyAddress = () => ({
  streetName: '',
  rt: '',
  rw: '',
  province: '',
  city: '',
  subDistrict: '',
  village: '',
  zipCode: '',
});

/** What of an address belongs together: parts of two places must not mix. */
export const placeParts = ['province', 'city', 'subDistrict', 'village', 'zipCode'];

/** Where somebody lives, apart from the address on his ID card, and his household. */
export const emptyDomicile = () => ({
  /** Whether he lives at his card's address, as he or the record has said; '' until then. The server isn't told. */
  livesAtCard: '' as boolean | '',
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
