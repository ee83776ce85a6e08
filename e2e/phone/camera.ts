/*
 * Makes the modules for taking, changing and reading pictures. A picture is a short file plus an
 * entry in `sizes`, both written by `keep`; taking one and saving a changed one end there. The
 * text recognizer looks at no picture: it answers with the lines laid out from one card.
 */
import type { PrintedCard } from '../drawnCard';
import { people } from '../people';
import { allowed, native } from './native';
import type { Phone } from './phone';

type Picture = { uri: string; width: number; height: number };
type Crop = { width: number; height: number };

/** The beginning of a JPEG, which tells its size. Nobody looks at the rest. */
const jpeg = ({ width, height }: Crop) => {
  // Height comes before width, each as two bytes with the high one first: 1920 becomes 7, 128 and
  // 1080 becomes 4, 56. A side above 65535 would lose its upper bits.
  const size = [height >> 8, height & 255, width >> 8, width & 255];
  return Uint8Array.from([0xff, 0xd8, 0xff, 0xc0, 0, 17, 8, ...size, 3, 1, 17, 0, 2, 17, 0, 3, 17, 0, 0xff, 0xd9]);
};
/** Where the rows of a card begin, and where their values do. */
const [LEFT, VALUES, ROW, LETTER] = [30, 300, 40, 10];

const rowsOf = (card: PrintedCard): [label: string, value: string][] => [
  [`PROVINSI ${card.province}`, ''],
  [card.city, ''],
  ['NIK', card.nik],
  ['Nama', card.name],
  ['Tempat/Tgl Lahir', card.birth],
  ['Jenis Kelamin', `${card.gender} Gol. Darah : ${card.bloodType}`],
  ['Alamat', card.address.join(' ')],
  ['RT/RW', card.neighbourhood],
  ['Kel/Desa', card.village],
  ['Kecamatan', card.district],
  ['Agama', card.religion],
  ['Status Perkawinan', card.maritalStatus],
  ['Pekerjaan', card.occupation],
  ['Kewarganegaraan', card.nationality],
  ['Berlaku Hingga', card.validUntil],
];

/** What the phone's reader finds in a picture of this card. */
const linesOf = (card: PrintedCard) =>
  rowsOf(card).map(([label, value], row) => {
    const at = (text: string, x: number) => ({
      text,
      boundingBox: { x, y: 20 + row * ROW, width: text.length * LETTER, height: 24 },
    });
    // Each word is placed by its index in the line, so the padding counts: a word at index 27
    // begins at x = 30 + 27 * 10 = 300.
    const words = (text: string, x: number) =>
      [...text.matchAll(/\S+/g)].map(({ 0: word, index }) => at(word, x + index * LETTER));
    // The label is padded to (300 - 30) / 10 - 2 = 25 letters, and the colon and space make it 27,
    // which puts the value at `VALUES`.
    const text = value ? `${label.padEnd((VALUES - LEFT) / LETTER - 2)}: ${value}` : label;
    return { ...at(text, LEFT), elements: words(text, LEFT) };
  });

/** The camera, which sees a made-up ID card whatever it is held over, and what is done with its pictures. */
export function camera({ files, os }: Phone, askPermission: () => Promise<unknown>) {
  const sizes = new Map<string, Crop>();
  let taken = 0;
  // The rising number gives each picture a path of its own, so a changed picture never overwrites
  // the one it came from.
  function keep({ width, height }: Crop): Picture {
    const uri = `${files.cacheDirectory}Camera/${++taken}.jpg`;
    const file = new files.FileSystemFile(uri);
    file.create({ intermediates: true, overwrite: true });
    file.writeSync(jpeg({ width, height }));
    sizes.set(uri, { width, height });
    return { uri, width, height };
  }
  // A picture that `keep` didn't write counts as 1080 by 1920.
  const sizeOf = (uri: string) => sizes.get(uri) ?? { width: 1080, height: 1920 };
  return {
    ExpoCamera: {
      ...native({ requestCameraPermissionsAsync: askPermission, getCameraPermissionsAsync: allowed }),
      ViewPrototypes: {
        ExpoCamera: {
          getAvailablePictureSizes: async () => ['1920x1080'],
          takePicture: async () => keep({ width: 1080, height: 1920 }),
        },
      },
    },
    ExpoImageManipulator: {
      manipulate(uri: string) {
        // Each call of `manipulate` has its own size, which `crop` and `resize` replace in the
        // order they are called.
        let size = sizeOf(uri);
        return {
          crop: (part: Crop) => {
            size = part;
          },
          resize: ({ width }: { width: number }) => {
            // Keeps the proportions of the size so far: 1000 by 600 at a width of 500 becomes 300
            // high.
            size = { width, height: Math.round((size.height * width) / size.width) };
          },
          renderAsync: async () => ({ saveAsync: async () => keep(size), release() {} }),
        };
      },
    },
    ExpoMlkitOcr: native({ recognizeText: { text: '', blocks: [{ lines: linesOf(people.citra) }] } }),
    ImageLoader: native({
      getSize: async (uri: string) => {
        const { width, height } = sizeOf(uri);
        return os === 'ios' ? [width, height] : { width, height };
      },
      prefetchImage: true,
    }),
  };
}
