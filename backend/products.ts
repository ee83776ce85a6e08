export interface Product {
  codeName: string;
  loanProductId: number;
  productCode: string;
  providerId: number;
  name: string;
  description: string;
  icon: { id: number; colour: string; sign: string };
}

const product = (
  codeName: string,
  loanProductId: number,
  productCode: string,
  name: string,
  description: string,
  colour: string,
  sign: string,
): Product => ({
  codeName,
  loanProductId,
  productCode,
  providerId: 500 + loanProductId,
  name,
  description,
  icon: { id: 100 + loanProductId, colour, sign },
});

/** The loan products on offer, in the order of the product menu. */
export const products = [
  product(
    'KASVIRO_FORM',
    11,
    'KSV',
    'Kasviro',
    'Pinjaman tunai untuk karyawan, cair ke rekening Anda',
    '#1B75BB',
    'Rp',
  ),
  product('PREPAID_RESELLER_FORM', 12, 'PPL', 'Pedagang Pulsa', 'Modal pulsa untuk konter Anda', '#00A79D', 'P'),
  product('KELVORA_PAYLATER_FORM', 13, 'KPL', 'Kelvora Paylater', 'Belanja sekarang, bayar nanti', '#7B4FA0', 'PL'),
  product('AGRICULTURE_FORM', 14, 'AGR', 'Pertanian', 'Modal tanam dengan bayar setelah panen', '#3D8B37', 'T'),
  product(
    'AGRICULTURE_PAYLATER_FORM',
    15,
    'AGP',
    'Pertanian Paylater',
    'Sarana tani dulu, bayar nanti',
    '#6B8E23',
    'TP',
  ),
  product(
    'AGRICULTURE_INTEREST_PAYLATER_FORM',
    16,
    'PTN',
    'Pinjaman Peternak',
    'Modal pakan dan bibit',
    '#B5651D',
    'PT',
  ),
  product('OMBREVIX_FORM', 17, 'OMB', 'Tolvanix', 'Pinjaman dengan jaminan QVX', '#22405F', 'T'),
];

/** Ids come back as they were sent, or as their text. */
export const productOf = (id: unknown): Product | undefined =>
  products.find(({ loanProductId }) => String(loanProductId) === String(id));

export const productNamed = (codeName: string): Product | undefined =>
  products.find(product => product.codeName === codeName);
