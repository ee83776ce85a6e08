/** Province, city, district, village and its postal code: a part of the country, enough to fill every address form. */
const atlas: Record<string, Record<string, Record<string, Record<string, string>>>> = {
  'DKI Jakarta': {
    'Jakarta Selatan': {
      Tebet: { 'Tebet Barat': '12810', 'Tebet Timur': '12820', 'Kebon Baru': '12830', Manggarai: '12850' },
      'Kebayoran Baru': { Selong: '12110', Gunung: '12120', Melawai: '12160', Pulo: '12160', Senayan: '12190' },
    },
    'Jakarta Pusat': {
      Menteng: { Menteng: '10310', Pegangsaan: '10320', Cikini: '10330', Gondangdia: '10350' },
      'Tanah Abang': { 'Bendungan Hilir': '10210', 'Karet Tengsin': '10220', Gelora: '10270' },
    },
    'Jakarta Timur': {
      'Duren Sawit': {
        'Pondok Bambu': '13430',
        'Duren Sawit': '13440',
        'Malaka Jaya': '13460',
        'Malaka Sari': '13460',
        'Pondok Kopi': '13460',
      },
    },
  },
  'Jawa Barat': {
    'Kota Bandung': {
      Coblong: { Cipaganti: '40131', 'Lebak Gede': '40132', 'Lebak Siliwangi': '40132', Dago: '40135' },
      Sukajadi: { Pasteur: '40161', Sukabungah: '40162', Cipedes: '40162', Sukagalih: '40163' },
    },
    'Kabupaten Bogor': {
      Cibinong: { Cibinong: '16911', Nanggewer: '16912', Pakansari: '16915', Pabuaran: '16916' },
      Ciawi: { Ciawi: '16720', Bendungan: '16720', Banjarwaru: '16720', Pandansari: '16720' },
    },
    'Kota Bekasi': {
      'Bekasi Barat': { 'Kota Baru': '17133', Bintara: '17134', Kranji: '17135', 'Bintara Jaya': '17136' },
    },
  },
  'Jawa Tengah': {
    'Kota Semarang': {
      Banyumanik: { 'Srondol Kulon': '50263', 'Srondol Wetan': '50263', Banyumanik: '50264', Pudakpayung: '50265' },
    },
    'Kabupaten Magelang': {
      Borobudur: { Borobudur: '56553', Candirejo: '56553', Karanganyar: '56553', Wanurejo: '56553' },
      Muntilan: { Muntilan: '56411', Sedayu: '56412', Gunungpring: '56415' },
    },
  },
  'DI Yogyakarta': {
    'Kabupaten Sleman': {
      Depok: { Caturtunggal: '55281', Maguwoharjo: '55282', Condongcatur: '55283' },
      Ngaglik: { Minomartani: '55581', Sardonoharjo: '55581', Sariharjo: '55581', Sinduharjo: '55581' },
    },
    'Kabupaten Bantul': {
      Kasihan: { Tirtonirmolo: '55181', Ngestiharjo: '55182', Tamantirto: '55183', Bangunjiwo: '55184' },
    },
  },
  'Jawa Timur': {
    'Kota Surabaya': {
      Gubeng: { Gubeng: '60281', Kertajaya: '60282', 'Pucang Sewu': '60283', Airlangga: '60286' },
      Wonokromo: { Darmo: '60241', Sawunggaling: '60242', Wonokromo: '60243', Ngagel: '60246' },
    },
    'Kabupaten Malang': {
      Kepanjen: { Ardirejo: '65163', Cepokomulyo: '65163', Kepanjen: '65163', Penarukan: '65163' },
      Singosari: { Candirenggo: '65153', Losari: '65153', Pagentan: '65153' },
    },
  },
  Bali: {
    'Kota Denpasar': {
      'Denpasar Selatan': { Pedungan: '80222', Sesetan: '80223', Panjer: '80225', Sanur: '80228' },
    },
    'Kabupaten Badung': {
      Kuta: { Kuta: '80361', Legian: '80361', Seminyak: '80361', Tuban: '80362', Kedonganan: '80362' },
    },
  },
};

interface Region {
  id: number;
  name: string;
}
export interface Village extends Region {
  postalCode: string;
}
export interface District extends Region {
  villages: Village[];
}
export interface City extends Region {
  districts: District[];
}
export interface Province extends Region {
  cities: City[];
}

/** The id of a region begins with that of the region around it. */
const number = <Inner, Result>(
  above: number,
  regions: Record<string, Inner>,
  describe: (id: number, name: string, inner: Inner) => Result,
): Result[] => Object.entries(regions).map(([name, inner], index) => describe(above * 100 + index + 1, name, inner));

export const provinces: Province[] = number(0, atlas, (id, name, cities) => ({
  id,
  name,
  cities: number(id, cities, (cityId, city, districts) => ({
    id: cityId,
    name: city,
    districts: number(cityId, districts, (districtId, district, villages) => ({
      id: districtId,
      name: district,
      villages: number(districtId, villages, (villageId, village, postalCode) => ({
        id: villageId,
        name: village,
        postalCode,
      })),
    })),
  })),
}));

export const regionOf = <Kind extends Region>(regions: Kind[] | undefined, id: unknown): Kind | undefined =>
  regions?.find(region => String(region.id) === String(id));

const regionNamed = <Kind extends Region>(regions: Kind[] | undefined, name: unknown): Kind | undefined =>
  regions?.find(region => region.name === name);

/** Whether an address names one real place: a village with the city or postal code of another is none. */
export function isPlace(address: Partial<Record<'province' | 'city' | 'district' | 'village' | 'postalCode', string>>) {
  const city = regionNamed(regionNamed(provinces, address.province)?.cities, address.city);
  const village = regionNamed(regionNamed(city?.districts, address.district)?.villages, address.village);
  return village !== undefined && village.postalCode === address.postalCode;
}

const addresses = provinces.flatMap(province =>
  province.cities.flatMap(city => city.districts.map(district => ({ province, city, district }))),
);

/** A postal code stays within one district and may serve several of its villages. */
export function placeWithPostalCode(postalCode: unknown) {
  const found = addresses.find(({ district }) => district.villages.some(village => village.postalCode === postalCode));
  return found && { ...found, villages: found.district.villages.filter(village => village.postalCode === postalCode) };
}

export const birthplaces = [
  ...['Balikpapan', 'Banda Aceh', 'Bandung', 'Banjarmasin', 'Bantul', 'Banyuwangi', 'Bekasi', 'Bogor', 'Cirebon'],
  ...['Denpasar', 'Depok', 'Garut', 'Jakarta', 'Jambi', 'Jember', 'Kediri', 'Kudus', 'Lampung', 'Madiun', 'Magelang'],
  ...[
    'Makassar',
    'Malang',
    'Manado',
    'Mataram',
    'Medan',
    'Padang',
    'Palembang',
    'Pekanbaru',
    'Pontianak',
    'Purwokerto',
  ],
  ...['Samarinda', 'Semarang', 'Serang', 'Sleman', 'Solo', 'Sukabumi', 'Surabaya', 'Tangerang', 'Tasikmalaya', 'Tegal'],
  'Yogyakarta',
].map((name, index) => ({ provinceCityId: 3101 + index, name }));
