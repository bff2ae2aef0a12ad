/*
 * Builds SVG markup for gifts that carry a photo or a greeting, and for digital gifts shown on a
 * phone or in a frame. A catalogue number is split into an edition and a look: the edition indexes
 * the short lists of greetings, colours and wood, and the look chooses the layout. Photos come
 * from snapshot by a seed, mostly worked out from the edition, so the same number asks for the
 * same photo. Later strings lie over earlier ones, and objects stand on y 0 with negative y above
 * it.
 */
import {
  across,
  art,
  at,
  ball,
  box,
  circle,
  darker,
  down,
  ellipse,
  glow,
  lighter,
  line,
  n,
  path,
  shadow,
  slant,
  within,
} from './paint';
import { snapshot } from './people';

/** What a gift is made for decides what is printed beside the photo: any day, a birthday, an anniversary. */
type Edition = 0 | 1 | 2;

/**
 * The text is centred on x 0 and y is its foot. It is a real text element, so its width depends on
 * which of the listed fonts the viewer has; callers choose smaller sizes for longer greetings.
 */
export const lettering = (text: string, y: number, size: number, color: string, more = ''): string =>
  n`<text x="0" y="${y}" font-family="Courgette, 'Brush Script MT', 'URW Chancery L', Georgia, serif" font-style="italic" font-weight="600" font-size="${size}" fill="${color}" text-anchor="middle"${more && ` ${more}`}>${text}</text>`;

/**
 * Indexed by edition, like accents below: the entries of both lists must stay in the same order.
 */
const greeting = ['Asha', 'Happy Birthday', 'Always us'];
const accents = ['#c9788a', '#e8853c', '#c62f4a'];

const ornament = (edition: Edition): string =>
  edition === 1
    ? art('balloon')(-42, -42, 34) + art('balloon', { hue: 200 })(42, -44, 34)
    : edition === 2
      ? art('two-hearts')(40, -40, 30)
      : '';

/**
 * Without a text it gives a photo with a white rim of 4 units, from 49 to 45. A text of more than
 * 8 characters is set in 19 instead of 30, so "Asha" is large while "Always us", with 9, is
 * already small.
 */
const photoOr = (text: string | undefined, seed: number, edition: Edition): string =>
  text
    ? lettering(text, 8, text.length > 8 ? 19 : 30, accents[edition] ?? '')
    : box(-49, -49, 98, 98, 7, '#ffffff') +
      within('<rect x="-45" y="-45" width="90" height="90" rx="5"/>', at(0, 0, snapshot(seed), 0.92));

/**
 * The handle comes first, so that the body covers its ends; -1 mirrors only the handle and leaves
 * the print readable. The body's outline is laid over the print once more in half-transparent
 * colours, which makes the print seem to follow the curve of the mug.
 */
const mug = (color: string, print: string, handle = 1): string =>
  shadow(0, 0, 74) +
  `<g transform="scale(${handle} 1)">${line('M70 -122C126 -128 124 -42 64 -46', darker(color, 0.22), 21)}${line('M70 -122C122 -126 120 -44 64 -46', lighter(color, 0.2), 13)}</g>` +
  path(
    'M-76 -152L76 -152L72 -20C70 8 -70 8 -72 -20Z',
    across(darker(color, 0.16), lighter(color, 0.5), color, darker(color, 0.24)),
  ) +
  at(0, -74, print) +
  path(
    'M-76 -152L76 -152L72 -20C70 8 -70 8 -72 -20Z',
    across('#3a103030', '#ffffff3a', '#ffffff00', '#3a103040'),
  ) +
  ellipse(0, -152, 76, 15, slant('#ffffff', lighter(color, 0.4), darker(color, 0.12))) +
  ellipse(0, -151, 67, 11, slant(darker(color, 0.35), darker(color, 0.1))) +
  ellipse(0, -148, 62, 8, slant('#8a5536', '#5a3020'));

const steam = line(
  'M-18 -178Q-32 -198 -18 -216T-18 -246M16 -178Q2 -198 16 -216T16 -246',
  '#ffffff',
  7,
  'opacity="0.5"',
);

const mugOf = (look: number, edition: Edition): string => {
  const text = greeting[edition];
  if (look === 1) return steam + mug('#2f2b3c', photoOr(undefined, edition + 1, edition));
  if (look === 2)
    return (
      steam +
      mug(['#f5c6d0', '#fbe0a6', '#cfd9f2'][edition] ?? '', ornament(edition) + photoOr(text, 0, edition))
    );
  // The left mug has its handle mirrored, so both handles point outwards. The right one comes
  // second and stands lower, and so appears in front.
  if (look === 3)
    return (
      at(-62, -14, mug('#fbf7f4', photoOr(undefined, edition, edition), -1), 0.76) +
      at(66, 6, mug('#d7475f', lettering(text ?? '', 8, edition ? 20 : 36, '#fff6ee')), 0.8)
    );
  return steam + mug('#fdfaf8', photoOr(undefined, edition * 2, edition));
};

const heartCushion =
  'M0 -6C-44 -34 -132 -84 -124 -158C-116 -222 -34 -224 0 -172C34 -224 116 -222 124 -158C132 -84 44 -34 0 -6Z';
const squareCushion =
  'M-112 -4C-98 -36 -98 -182 -112 -214C-78 -200 78 -200 112 -214C98 -182 98 -36 112 -4C78 -18 -78 -18 -112 -4Z';

const cushion = (look: number, edition: Edition): string => {
  // Rows are editions and columns are looks; keepsake keeps the look within 0 to 2.
  const color =
    [
      ['#fbf1ec', '#e8506a', '#f3c45c'],
      ['#fde3a8', '#f5a3b5', '#8fc7d6'],
      ['#f4d3da', '#b81f3c', '#5a4a78'],
    ][edition]?.[look] ?? '';
  const shape = look === 1 ? heartCushion : squareCushion;
  const inner =
    look === 2
      ? ornament(edition) + lettering(greeting[edition] ?? '', 10, edition ? 19 : 42, '#ffffff')
      : box(-56, -56, 112, 112, 56, '#ffffff') +
        within('<circle cx="0" cy="0" r="52"/>', at(0, 0, snapshot(edition + look), 1.08));
  // A print is centred on y -109, halfway between the square's corners at -214 and -4. The heart
  // is widest further up, so its print sits at -124. The glow comes last and shades cushion and
  // print together.
  return (
    shadow(0, 0, 108) +
    path(
      shape,
      ball(lighter(color, 0.5), color, darker(color, 0.3)),
      `stroke="${darker(color, 0.12)}" stroke-width="5" stroke-linejoin="round"`,
    ) +
    at(0, look === 1 ? -124 : -109, inner, look === 2 ? 1.35 : 1.12) +
    path(shape, glow('#ffffff33', '#ffffff00', '#3a103028'))
  );
};

/**
 * Here (x, y) is the middle of the picture, and width and height are those of the picture alone.
 * The wood adds 10 units on each side, so a picture of 84 takes up 104.
 */
const frameBox = (
  x: number,
  y: number,
  width: number,
  height: number,
  color: string,
  seed: number,
  people = 2,
): string => {
  // Taken from the longer side, so that the snapshot, counted as 100 units wide and high, fills
  // the opening both ways: 186 by 196 gives 1.96, and the clip cuts off what is too wide.
  const scale = Math.max(width, height) / 100;
  return at(
    x,
    y,
    box(-width / 2 - 9, -height / 2 - 4, width + 18, height + 18, 4, '#3a1030', 'opacity="0.18"') +
      box(
        -width / 2 - 10,
        -height / 2 - 10,
        width + 20,
        height + 20,
        4,
        slant(lighter(color, 0.35), color, darker(color, 0.3)),
      ) +
      box(-width / 2 - 3, -height / 2 - 3, width + 6, height + 6, 2, '#fffaf4') +
      within(
        n`<rect x="${-width / 2 + 3}" y="${-height / 2 + 3}" width="${width - 6}" height="${height - 6}"/>`,
        at(0, 0, snapshot(seed, people), scale),
      ),
  );
};

const frame = (look: number, edition: Edition): string => {
  const wood = ['#b98052', '#d9a25c', '#7a4a3a'][edition] ?? '';
  if (look === 1)
    return (
      frameBox(-66, -186, 84, 84, wood, edition) +
      frameBox(38, -176, 84, 104, '#3a3346', edition + 1) +
      frameBox(-56, -76, 100, 84, '#e8d5bd', edition + 2) +
      frameBox(54, -62, 76, 76, wood, edition + 3, 1)
    );
  // The red line ends at x -12, where the knob stands; the two have to be moved together.
  if (look === 2)
    return (
      shadow(0, 0, 88) +
      box(-84, -14, 168, 18, 6, down('#dcae7c', '#a8744a')) +
      box(
        -76,
        -236,
        152,
        226,
        10,
        slant('#ffffffee', '#ffffff99', '#ffffffcc'),
        'stroke="#ffffff" stroke-width="2.5"',
      ) +
      within(
        '<rect x="-62" y="-222" width="124" height="124" rx="6"/>',
        at(0, -160, snapshot(edition + 1), 1.26),
      ) +
      lettering(['Our Song', 'Happy Birthday', 'Since 2015'][edition] ?? '', -74, 18, '#3a2a3a') +
      line('M-56 -52L56 -52', '#cdbfc8', 4) +
      line('M-56 -52L-12 -52', '#d0405c', 4) +
      circle(-12, -52, 5, '#d0405c') +
      path('M-6 -38L-6 -22L8 -30Z', '#3a2a3a') +
      line('M-30 -38L-30 -22M30 -38L30 -22', '#3a2a3a', 3)
    );
  return (
    shadow(0, 0, 104) +
    frameBox(0, -118, 186, 196, wood, edition * 2) +
    (edition
      ? at(
          0,
          -42,
          box(-78, -16, 156, 30, 15, '#fffaf4') +
            lettering(greeting[edition] ?? '', 7, 19, accents[edition] ?? ''),
        )
      : '')
  );
};

/**
 * The glow goes behind everything and fades to nothing. The ball's lowest point, -126 + 104 = -22,
 * meets the top of the foot. The photo is slightly transparent under an amber disc, so it seems
 * lit from within.
 */
const lamp = (edition: Edition): string =>
  circle(0, -136, 168, glow('#ffe9a8cc', '#ffe0a055', '#ffe0a000')) +
  shadow(0, 0, 78) +
  box(-72, -22, 144, 24, 8, down('#dcae7c', '#8f5c3a')) +
  circle(0, -126, 104, ball('#fffdf0', '#ffeebc', '#f4c877')) +
  within(
    '<circle cx="0" cy="-126" r="86"/>',
    `<g opacity="0.86">${at(0, -126, snapshot(edition + 1), 1.74)}</g><circle cx="0" cy="-126" r="86" fill="#ffb84a" opacity="0.28"/>`,
  ) +
  (edition ? lettering(greeting[edition] ?? '', -52, 21, '#8f4a1c') : '');

/**
 * The greeting is turned by -90 degrees and reads upwards. Its foot then runs along x 9, right of
 * the middle, so that the letters spread over the centre of the bottle.
 */
const bottle = (edition: Edition): string => {
  const color = ['#3f6f78', '#e88a5c', '#8a2f4a'][edition] ?? '';
  return (
    shadow(0, 0, 48) +
    path(
      'M-26 -212L26 -212C28 -196 46 -192 46 -168L46 -12C46 4 -46 4 -46 -12L-46 -168C-46 -192 -28 -196 -26 -212Z',
      across(darker(color, 0.28), lighter(color, 0.5), color, color, darker(color, 0.4)),
    ) +
    box(-28, -250, 56, 40, 7, across('#8f8a94', '#f8f6f8', '#c4bec8', '#77717e')) +
    line('M-16 -250C-16 -272 16 -272 16 -250', '#a9a3ae', 7) +
    `<g transform="translate(9 -92) rotate(-90)">${lettering(greeting[edition] ?? '', 0, edition ? 24 : 38, '#fff6e6')}</g>` +
    line('M-30 -166L-30 -22', '#ffffff', 5, 'opacity="0.35"')
  );
};

/** Personal gifts by type; hundreds of the number are the edition. */
export const keepsake = (type: string, number: number): string => {
  // Number 214 gives edition 2 and look 14, which for mugs becomes look 2. The cast holds for
  // numbers from 0 up; a negative one would give a negative edition.
  const edition = (Math.floor(number / 100) % 3) as Edition;
  const look = number % 100;
  if (type === 'mugs') return mugOf(look % 4, edition);
  if (type === 'cushions') return cushion(look % 3, edition);
  if (type === 'frames') return frame(look % 3, edition);
  // Whatever type is not named above is drawn as a bottle.
  return type === 'lamps' ? lamp(edition) : bottle(edition);
};

/**
 * The screen is drawn in the phone's own coordinates, and the clip cuts it to x -61 to 61 and y
 * -245 to -5. The background in playing has the same rectangle, so a change of size concerns both.
 */
const phone = (screen: string): string =>
  shadow(0, 0, 62) +
  box(-70, -254, 140, 258, 24, slant('#5a5068', '#2a2236', '#1a1424')) +
  within('<rect x="-61" y="-245" width="122" height="240" rx="16"/>', screen) +
  box(-20, -238, 40, 8, 4, '#1a1424');

const playing = (high: string, low: string, drawing: string): string =>
  `<rect x="-61" y="-245" width="122" height="240" fill="${down(high, low)}"/>${drawing}` +
  line('M-44 -34L44 -34', '#ffffff', 4, 'opacity="0.4"') +
  line('M-44 -34L-4 -34', '#ffffff', 4) +
  circle(-4, -34, 5, '#ffffff');

/**
 * Illustrations added after phone lie over its edge, while those passed into playing are cut off
 * by the screen. In the last entry a box of the same size covers the photo that frameBox draws,
 * and only the frame around it is used.
 */
const digitals: (() => string)[] = [
  () =>
    phone(
      playing(
        '#ffb36b',
        '#e84f7a',
        at(0, -150, snapshot(1), 1.02) +
          circle(0, -150, 23, '#ffffffdd') +
          path('M-7 -162L-7 -138L13 -150Z', '#e84f7a'),
      ),
    ) +
    art('party-popper')(84, -70, 92) +
    art('balloon')(-88, -186, 84),
  () =>
    phone(
      playing('#7a5bd0', '#e0628f', art('red-heart')(0, -156, 92) + lettering('For you', -76, 24, '#ffffff')),
    ) +
    art('musical-notes')(86, -176, 84, 8) +
    art('musical-notes', { light: 1.4 })(-86, -80, 64, -12),
  () =>
    phone(playing('#3f8fb5', '#8fd0c4', at(0, -128, snapshot(3, 1), 1.18))) + art('guitar')(72, -88, 150, 8),
  () => art('artist-palette')(-66, -84, 118, -8) + frameBox(28, -136, 138, 166, '#f4e6d4', 4, 1),
  () =>
    phone(
      playing(
        '#2c2350',
        '#7a4fb0',
        art('sparkles')(0, -156, 92) + lettering('Good luck', -70, 20, '#ffe9a8'),
      ),
    ) + art('magic-wand')(80, -112, 128),
  () =>
    frameBox(0, -126, 164, 204, '#2a2440', 0) +
    at(
      0,
      -126,
      box(-82, -102, 164, 204, 2, slant('#1b2150', '#3a2f78', '#151a40')) +
        within('<circle cx="0" cy="-20" r="66"/>', art('milky-way')(0, -20, 150)) +
        circle(0, -20, 66, 'none', 'stroke="#f4dca0" stroke-width="2.5"') +
        lettering('That night', 76, 20, '#f4dca0'),
    ),
];

/** The order is that of the catalogue's digital gifts. */
export const digital = (look: number): string => digitals[look % digitals.length]?.() ?? '';
