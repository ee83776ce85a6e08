/*
 * Gathers the still pictures and the animated ones in two tables, keyed by path. Nothing is
 * rendered here: small helpers wrap glyphs and scenes into SVG markup with a width and a height.
 * Still pictures come from fixed drawings, while the frames of the animations are computed from a
 * time or a frame number when the module loads.
 */
import { backgrounds } from './backgrounds';
import * as g from './glyphs';
import { kept } from './kept';
import { logo, mark, partnerLogo, plate, whiteLogo } from './logo';
import { cardOutline, cardWindow, faceAndBody, frame, loadingRing, shutter } from './overlays';
import { photoExamples } from './photoExamples';
import * as scenes from './scenes';
import {
  amber,
  blue,
  disc,
  duo,
  type Glyph,
  green,
  type Ink,
  lines,
  navy,
  one,
  type Picture,
  pale,
  path,
  place,
  red,
  white,
} from './shapes';

/**
 * Scales nothing: the drawing must already use coordinates of this width and height.
 */
const picture = (width: number, height: number, drawing: string): Picture => ({ width, height, drawing });

/** A bare glyph in a square; `room` is the part of the square that it takes. */
const icon = (glyph: Glyph, size: number, ink: Ink = duo, room = 1) =>
  picture(size, size, place(glyph, (size * (1 - room)) / 2, (size * (1 - room)) / 2, size * room, ink));
/** A glyph on a round pale ground. */
const medal = (glyph: Glyph, size: number, ink: Ink = { ...duo, soft: white }, weight = size > 90 ? 3 : 2) =>
  picture(
    size,
    size,
    disc(size / 2, size / 2, size / 2, pale) + place(glyph, size * 0.22, size * 0.22, size * 0.56, ink, weight),
  );
/** White on a coloured round ground: an outcome. */
const sign = (glyph: Glyph, size: number, colour: string, weight = size / 14, on = white) =>
  picture(
    size,
    size,
    disc(size / 2, size / 2, size / 2, colour) + place(glyph, size * 0.22, size * 0.22, size * 0.56, one(on), weight),
  );
/**
 * Fits a scene drawn on 240 by 240: size 72 scales it by 0.3.
 */
const scene = (drawing: string, size: number) =>
  picture(size, size, `<g transform="scale(${size / 240})">${drawing}</g>`);

/**
 * On a key that occurs twice the later entry wins, so `kept` overrides what stands above it and
 * `backgrounds` gives way. In `medal` and `sign` the glyph takes the middle 56 percent of the
 * round ground: at size 100 it runs from 22 to 78.
 */
export const pictures: Record<string, Picture> = {
  ...backgrounds,

  // Logos
  'Logo/KelvoraLogo': picture(75, 75, `<g transform="translate(3.5 3.5) scale(1.417)">${mark}</g>`),
  'Logo/KelvoraLogoSide': picture(150, 38, logo(150, 38)),
  'Logo/KelvoraLogoWhite': picture(137, 35, whiteLogo(137, 35)),
  'kept/Logo/PravenkoLogo': picture(188, 48, partnerLogo()),
  'Logo/OJKLogo': picture(81, 40, plate(81, 40, 'OJK')),
  'Logo/AFPILogo': picture(100, 40, plate(100, 40, 'AFPI')),
  'Logo/ojkAfpi': picture(
    360,
    56.9,
    `<g transform="translate(16 6)">${plate(142, 45, 'OJK', ['Otoritas Jasa', 'Keuangan'])}</g>` +
      `<g transform="translate(166 6)">${plate(178, 45, 'AFPI', ['Asosiasi Fintech', 'Pendanaan Bersama', 'Indonesia'])}</g>`,
  ),

  // Headers

  // Home: shortcuts, footer, products
  'Icons/iconCaraBayar': icon(g.bill, 30),
  'Icons/iconPinjaman': icon(g.loan, 30),
  'Icons/iconRiwayat': icon(g.history, 30),
  'Icons/user': medal(g.person, 45),
  'Icons/chat': medal(g.chat, 45),
  'Icons/helpDesk': medal(g.headset, 45),
  'Icons/IcoOtherProduct': medal(g.grid, 48),
  'Icons/IcoPrepaidBorrowerID': medal(g.airtime, 72),
  'Icons/icoBankPravenko': medal(g.bank, 72),
  'Dashboard/DefaultDashboardBannerKasviro': scene(scenes.clearPrice, 112),
  'Dashboard/DefaultBannerUpgradeKasviro': scene(scenes.higherLimit, 72),

  // Account
  'Icons/manuser': icon(g.person, 30),
  'Icons/IcoExit': icon(g.door, 48),
  'Icons/IcoSetting': icon(g.settings, 30),
  'Icons/ico_check': sign(g.tick, 30, green, 2.5),
  'Icons/IconUnCheck': sign(g.exclaim, 30, red, 2.5),
  'Icons/IcoPIN': medal(g.padlock, 120),
  'Icons/IcoPIN2': medal(g.padlock, 120),
  'Icons/iconCreatePIN': medal(g.padlock, 120),
  'Icons/IcoOTPBlue': medal(g.code, 120),

  // Pop-ups
  'Icons/IcoClosePopUp': picture(
    35,
    35,
    `<circle cx="17.5" cy="17.5" r="16" fill="${navy}" stroke="${white}" stroke-width="2"/>${place(g.cross, 8.5, 8.5, 18, one(white))}`,
  ),
  'Icons/icoCheck': sign(g.tick, 100, green),
  'Icons/IcoWarning': sign(g.exclaim, 100, amber, 7, navy),
  'Icons/IcoFailed': sign(g.cross, 100, red),
  'Icons/IcoModalConfirm': scene(scenes.onTime, 250),
  'Icons/IcoBank': medal(g.bank, 100),

  // Forms
  'Icons/IcoButtonCamera': picture(75, 75, shutter),
  'Icons/TambahPagu': medal(g.plus, 48, one(blue)),
  'Icons/IcoUpgradeUPLMoney': medal(g.banknote, 70),
  'Icons/IcoUpgradeUPLDays': medal(g.calendar, 70),

  // Prepaid purchases
  'Icons/IcoPurchasePLN': medal(g.bolt, 72),
  'Icons/IcoPurchasePulsa': medal(g.airtime, 72),
  'Icons/IcoPurchaseE_money': medal(g.bankCard, 72),
  'Icons/icon_favphonebook': icon(g.savedNumbers, 30),
  'Icons/IcoPlusCircle': icon(g.plusRing, 30),
  'Icons/IcoTrash': icon(g.trash, 30),
  'Icons/NoHistoryTransaction': medal(g.clipboard, 100),

  // Over the camera
  'overlay/frame': picture(200, 200, frame),
  'overlay/face_body_background': picture(360, 360, faceAndBody),
  'overlay/card_background': picture(360, 360, cardOutline(130, 1.2)),
  'overlay/IdCard': picture(360, 360, cardOutline(226, 2)),
  'overlay/overlayKTPV2': picture(360, 800, cardWindow),
  'overlay/photoGood': picture(104, 66, photoExamples.good),
  'overlay/photoGlare': picture(104, 66, photoExamples.glare),
  'overlay/photoCut': picture(104, 66, photoExamples.cut),
  'overlay/progress_image': picture(175, 175, loadingRing),

  ...kept,
};

/**
 * Both ends are included: 10 gives 0, 1/9, 2/9 and so on up to 1. It needs a count of at least 2,
 * since 1 would divide zero by zero.
 */
const steps = (count: number) => Array.from({ length: count }, (_, i) => i / (count - 1));
/** A tick that draws itself and then rests. */
const growingTick = (colour: string) => ({
  size: 300,
  times: 1,
  frames: [
    ...steps(10).map(t => ({ wait: 40, drawing: tickFrame(colour, t) })),
    { wait: 2000, drawing: tickFrame(colour, 1) },
  ],
});
/**
 * `growingTick` stands above but first runs when `animations` is built, so that table has to stay
 * below this constant. Its ten steps of 40 ms take 400 ms, and the finished picture then rests for
 * two seconds.
 */
const tickFrame = (colour: string, t: number) => {
  // Fast at first, then slowing down: t = 1/3 already gives 0.70, a coloured disc of radius 36.6
  // out of 52. The pale disc starts at radius 42, not at nothing, and ends at 70.
  const grown = 1 - (1 - t) ** 3;
  // The tick waits until t passes 0.3, then grows evenly: t = 2/3 gives about 11.5. The path is
  // 7.1 + 14.9 = 22 long, so t = 1 shows all of it. The gap of 99 is longer than the path, which
  // keeps a second dash from appearing.
  const length = 22 * Math.max(0, (t - 0.3) / 0.7);
  // Later shapes cover earlier ones, so the order is pale ground, coloured disc, tick. At length 0
  // the tick is left out altogether.
  return (
    disc(75, 75, 70 * (0.6 + 0.4 * grown), pale) +
    disc(75, 75, 52 * grown, colour) +
    (length > 0
      ? `<g transform="translate(45 45) scale(2.5)">${lines(3, path('M4.5 12.5l5 5 10-11', white, `stroke-dasharray="${length} 99"`))}</g>`
      : '')
  );
};

/**
 * `wait` is in milliseconds and `times` 0 repeats for ever, as in `animatedGif`. `size` is apart
 * from the 150 units in which the frames are drawn. In the loading picture the three dots swell
 * from radius 7 to 11 in turn, at frames 0, 2 and 4; a tenth frame would equal the first, so the
 * loop of 9 × 120 = 1080 ms closes without a jump.
 */
type Animation = { size: number; times: number; frames: { wait: number; drawing: string }[] };

/** Animated pictures, drawn on 150 by 150. */
export const animations: Record<string, Animation> = {
  'Animated/GifCheck': growingTick(green),
  'Animated/GifApprovalOk': growingTick(blue),
  'kept/Animated/GifTransfered': growingTick(green),
  'overlay/loading-buffering': {
    size: 100,
    times: 0,
    frames: Array.from({ length: 9 }, (_, i) => ({
      wait: 120,
      drawing: [0, 1, 2]
        .map(dot =>
          disc(45 + dot * 30, 75, 7 + 4 * Math.max(0, Math.cos(((i - dot * 2) / 9) * 2 * Math.PI)), '#9DB9D1'),
        )
        .join(''),
    })),
  },
};
