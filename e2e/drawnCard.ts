import { Resvg } from '@resvg/resvg-js';
import type { CameraFaults } from './cameraFaults';

/** What is printed on an Indonesian identity card, as it stands there. */
export interface PrintedCard {
  province: string;
  city: string;
  nik: string;
  name: string;
  /** "BANDUNG, 05-03-1990" */
  birth: string;
  gender: 'LAKI-LAKI' | 'PEREMPUAN';
  bloodType: string;
  /** A long one goes on in a second line. */
  address: string[];
  /** "003/007" */
  neighbourhood: string;
  village: string;
  district: string;
  religion: string;
  maritalStatus: string;
  occupation: string;
  nationality: string;
  validUntil: string;
}

/** How the card looks and lies before the camera. */
export interface CardLook extends CameraFaults {
  /** Degrees, clockwise. */
  turned?: number;
  /** Pixels of a card that is 856 wide. */
  blurred?: number;
  /** Labels that came off badly, by what should stand there. */
  labels?: Record<string, string>;
  /** How strong the security pattern behind the texts is; 1 if not given. */
  pattern?: number;
  /** The share of the print that has rubbed off. */
  worn?: number;
  /** Of the camera: at 1 its frame is 1080 pixels wide. */
  resolution?: number;
}

type Drawing = { width: number; height: number; drawing: string };

const CARD = { width: 856, height: 540 };
const LABELS = 28;
const VALUES = 232;

const font = (weight: string) => require.resolve(`@expo-google-fonts/roboto/${weight}/Roboto_${weight}.ttf`);

const text = (x: number, y: number, size: number, content: string, more = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" ${more}>${content.replaceAll('&', '&amp;')}</text>`;

/** The digits of a card's number, as printers draw them for machines; each in a field of 4 by 6. */
const DIGITS = [
  'M.7 0H3.3L4 .7V5.3L3.3 6H.7L0 5.3V.7Z',
  'M.7 0H2V6M0 6H4V4.6',
  'M0 0H3.3L4 .7V2.3L3.3 3H.7L0 3.7V6H4',
  'M0 0H3.3L4 .7V5.3L3.3 6H0M1.2 3H4',
  'M0 0V3.9H4M3.5 .6V6',
  'M3 0H.7V2.7H3.4L4 3.3V5.4L3.4 6H1L0 5.6',
  'M.5 0V5.4L1.1 6H3.2L3.8 5.4V3.1L3.2 2.6H.5',
  'M0 1.2V0H4V1.2L2 3.6V6',
  'M1.2 0H2.8L3.3 .5V2.2L2.8 2.7H1.2L.7 2.2V.5ZM.7 2.7H3.3L4 3.4V5.3L3.3 6H.7L0 5.3V3.4Z',
  'M3.5 6V.6L3 0H.9L.3 .6V2.9L.9 3.4H3.5',
];

const number = (x: number, y: number, digits: string) => {
  const paths = Array.from(
    digits,
    (digit, at) => `<path d="${DIGITS[Number(digit)]}" transform="translate(${at * 6})"/>`,
  );
  const style = 'fill="none" stroke="#16202f" stroke-width="1" stroke-linejoin="round" stroke-linecap="round"';
  return `<g ${style} transform="translate(${x} ${y}) scale(3.4 3.8)">${paths.join('')}</g>`;
};

/** The wavy lines that make a card hard to copy, and to read. */
const waves = Array.from({ length: 26 }, (_, row) => {
  const y = 12 + row * 21;
  return `<path d="M0 ${y}${Array.from({ length: 11 }, (_, at) => `q20 ${at % 2 ? 16 : -16} 40 0t40 0`).join('')}"/>`;
}).join('');

const ground = `<rect width="${CARD.width}" height="${CARD.height}" rx="28" fill="#bfdcec"/>`;

const portrait =
  '<g transform="translate(640 122)"><rect width="180" height="232" fill="#c8413c"/><path d="M20 232c0-60 30-84 70-84s70 24 70 84z" fill="#2b3a55"/><ellipse cx="90" cy="96" rx="42" ry="54" fill="#e8bd97"/><path d="M46 92c-4-52 18-68 44-68s48 16 44 68c-8-26-24-34-44-34s-36 8-44 34z" fill="#241a17"/></g>';

/** The card alone. */
function card(printed: PrintedCard, { labels = {}, pattern = 1, worn = 0 }: CardLook): string {
  const [, birthplace = ''] = printed.birth.match(/^(.*),/) ?? [];
  const rows: [label: string, value: string, also?: string][] = [
    ['Nama', printed.name],
    ['Tempat/Tgl Lahir', printed.birth],
    ['Jenis Kelamin', printed.gender, `Gol. Darah : ${printed.bloodType}`],
    ...printed.address.map((line, at): [string, string] => [at ? '' : 'Alamat', line]),
    ['    RT/RW', printed.neighbourhood],
    ['    Kel/Desa', printed.village],
    ['    Kecamatan', printed.district],
    ['Agama', printed.religion],
    ['Status Perkawinan', printed.maritalStatus],
    ['Pekerjaan', printed.occupation],
    ['Kewarganegaraan', printed.nationality],
    ['Berlaku Hingga', printed.validUntil],
  ];
  const labelled = (label: string) => labels[label.trim()] ?? label;
  const step = 336 / rows.length;
  const lines = rows.map(([label, value, also], at) => {
    const y = 178 + at * step;
    const indent = label.startsWith(' ') ? 22 : 0;
    return [
      text(LABELS + indent, y, 21, labelled(label).trim()),
      text(VALUES, y, 21, label ? `: ${value}` : value, label ? '' : 'dx="11"'),
      also ? text(470, y, 21, also) : '',
    ].join('');
  });
  const centred = 'text-anchor="middle" font-weight="700"';
  return [
    `<clipPath id="card">${ground}</clipPath>`,
    ground,
    `<g fill="none" stroke="#3d8fbf" stroke-opacity="${0.25 * pattern}" stroke-width="1.6" clip-path="url(#card)">${waves}</g>`,
    portrait,
    `<filter id="worn"><feTurbulence type="fractalNoise" baseFrequency=".2" numOctaves="3"/><feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 6 0 0 0 ${-3 + 3 * (1 - worn)}"/><feComposite in="SourceGraphic" operator="in"/></filter>`,
    `<g fill="#16202f" ${worn ? 'filter="url(#worn)"' : ''}>`,
    text(428, 42, 27, `${labelled('PROVINSI')} ${printed.province}`, centred),
    text(428, 72, 27, printed.city, centred),
    text(LABELS, 132, 33, labelled('NIK'), 'font-weight="700"'),
    text(150, 132, 33, ':', 'font-weight="700"'),
    number(172, 108, printed.nik),
    ...lines,
    text(730, 392, 18, birthplace, 'text-anchor="middle"'),
    text(730, 416, 18, '12-05-2018', 'text-anchor="middle"'),
    '</g>',
    '<path d="M670 470c20-40 34-36 30-8s20 10 28-10 14 22 30 6 20-22 36-6" fill="none" stroke="#16202f" stroke-width="3"/>',
  ].join('');
}

/** The card on a table, upright as a phone's camera sees it, where the camera's guide asks for it. */
export function onTable(printed: PrintedCard | undefined, look: CardLook = {}): Drawing {
  const [width, height] = [1080, 1920];
  const table = `<rect width="${width}" height="${height}" fill="#8b6a4e"/><path d="M0 300h1080M0 840h1080M0 1500h1080" stroke="#7a5b41" stroke-width="6"/>`;
  if (!printed) return { width, height, drawing: table };
  const scale = 800 / CARD.width;
  const place = `translate(${width / 2} ${height * 0.522}) rotate(${look.turned ?? 0}) scale(${scale}) translate(${-CARD.width / 2} ${-CARD.height / 2})`;
  const blur = look.blurred ? `<filter id="blur"><feGaussianBlur stdDeviation="${look.blurred}"/></filter>` : '';
  return {
    width,
    height,
    drawing: `${table}${blur}<g transform="${place}" ${blur && 'filter="url(#blur)"'}>${card(printed, look)}</g>`,
  };
}

/** The whole drawing, or a part of it. */
export function render({ width, height, drawing }: Drawing, part = { x: 0, y: 0, width, height }, zoom = 1) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${part.width * zoom}" height="${part.height * zoom}" viewBox="${part.x} ${part.y} ${part.width} ${part.height}" font-family="Roboto">${drawing}</svg>`;
  const fontFiles = [font('400Regular'), font('700Bold')];
  return new Resvg(svg, { font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Roboto' } }).render();
}
