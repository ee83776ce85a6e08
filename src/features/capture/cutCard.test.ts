import { cardArea } from './cutCard';

test.each([
  // A phone's photo is wider than its screen: what stood beside the screen counts too.
  [
    { width: 3000, height: 4000 },
    { width: 360, height: 800 },
    { x: 700, y: 1580, width: 1600, height: 1010 },
  ],
  [
    { width: 1280, height: 720 },
    { width: 360, height: 640 },
    { x: 460, y: 266, width: 360, height: 227 },
  ],
  [
    { width: 720, height: 1280 },
    { width: 800, height: 640 },
    { x: 40, y: 472, width: 640, height: 404 },
  ],
])('the card is what stood in the guide: a photo of %o on a screen of %o', (photo, screen, area) => {
  expect(cardArea(photo, screen)).toEqual(area);
});
