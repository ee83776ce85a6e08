/*
 * Answers the requests that fill the choices of a form. Fixed lists go out as they are, under the
 * key that their endpoint uses. Regions are found by walking down from the provinces along the ids
 * in the request, so each level needs the ids of the levels above it. An id that leads nowhere
 * ends in a refusal, not in an empty list. Nothing here keeps state or asks who is calling.
 */
import { Endpoints as E } from '../../src/network/endpoints';
import type { Area, Handler } from '../area';
import { banks, bloodTypes, businessAges, type LookupName, lookups as lists, nationalities } from '../lookups';
import { birthplaces, placeWithPostalCode, provinces, regionOf } from '../regions';
import { plainReply, refusal } from '../reply';

/**
 * The list is picked once, while the table below is being built, so the handler answers each
 * request with the same object.
 */
const list = (name: LookupName): Handler => {
  const data = lists[name];
  return () => plainReply({ data });
};

/** The regions inside the one that the ids of a request name. */
const regions = (found: Record<string, unknown>[] | undefined) =>
  found ? plainReply({ provinceCity: found }) : refusal('Wilayah tidak dikenal.');

/**
 * An unknown province gives undefined, which is passed on as the list to search. Callers put ?.
 * behind the result, so a missing city ends as the refusal in `regions`.
 */
const cityOf = (request: Record<string, unknown>) =>
  regionOf(regionOf(provinces, request.provinceId)?.cities, request.cityId);

export const lookups: Area = {
  [E.BORROWER_LIST_RELIGION]: list('religion'),
  [E.BORROWER_LIST_PERKAWINAN]: list('maritalStatus'),
  [E.LOOKUP_JOB_UPL]: list('job'),
  [E.BORROWER_LIST_PEKERJAAN]: list('position'),
  [E.BORROWER_LIST_EDUCATION]: list('education'),
  [E.BORROWER_STATUS_TEMPAT_TINGGAL]: list('residence'),
  [E.BORROWER_LAMA_TINGGAL]: list('lengthOfStay'),
  [E.CATEGORY_EMPLOYMENT_STATUS]: list('employmentStatus'),
  [E.CATEGORY_BUSINESS_UNIT]: list('industry'),
  [E.CATEGORY_KEKERABATAN]: list('relationship'),
  [E.CATEGORY_STATUS_TEMPAT_USAHA]: list('businessPlace'),
  [E.BORROWER_DROP_LOAN_FOR_V2]: list('traderPurpose'),
  [E.BORROWER_DROP_MONEY_SOURCE_V2]: list('traderSource'),
  [E.BORROWER_DROP_LOAN_FOR_UPL_NEW]: list('purpose'),
  [E.BORROWER_DROP_MONEY_SOURCE_NEW]: list('source'),
  [E.CATEGORY_LAMA_USAHA_2_TAHUN]: () => plainReply({ loanListEnum: businessAges }),
  [E.BORROWER_LIST_BLOODTYPE]: () => plainReply({ bloodType: bloodTypes }),
  [E.BORROWER_LIST_KEWARNEGARAAN]: () => plainReply({ nationalityType: nationalities }),
  [E.BORROWER_GET_LIST_BANK]: () => plainReply({ result: banks }),
  [E.CITY_LOOKUP]: () => plainReply({ data: birthplaces }),

  // Only the id and the name are picked, so the cities nested in a province don't travel along.
  // The id is renamed to the field in which the next request sends it back.
  [E.LENDER_DATA_PROVINCE]: () => regions(provinces.map(({ id, name }) => ({ provinceId: id, name }))),
  [E.LENDER_DATA_CITY]: ({ request }) =>
    regions(regionOf(provinces, request.provinceId)?.cities.map(({ id, name }) => ({ cityId: id, name }))),
  [E.LENDER_DATA_DISTRICT]: ({ request }) =>
    regions(cityOf(request)?.districts.map(({ id, name }) => ({ districtId: id, name }))),
  /** Choosing a village is how a form learns the postal code: villages have no other id here. */
  [E.LENDER_DATA_VILLAGE]: ({ request }) =>
    regions(
      regionOf(cityOf(request)?.districts, request.districtId)?.villages.map(({ postalCode, name }) => ({
        postalCode,
        name,
      })),
    ),

  // The opposite direction: one postal code gives the names of its province, city and district,
  // and the villages that go with it as a list.
  [E.BORROWER_UPL_ZIPCODE_ADDRESS]: ({ request }) => {
    const place = placeWithPostalCode(request.postalCode);
    if (!place) return refusal('Kode pos tidak ditemukan.');
    return plainReply({
      provinceName: place.province.name,
      CityName: place.city.name,
      DistrictName: place.district.name,
      villageArray: place.villages.map(({ id, name }) => ({ villageId: id, villageName: name })),
    });
  },
};
