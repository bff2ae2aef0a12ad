import food from './illustrations/food.json';
import living from './illustrations/living.json';
import things from './illustrations/things.json';

const illustrations = { ...food, ...living, ...things };

interface Definition {
  markup: string;
  /** Ids of those that it refers to. */
  uses: string[];
}

/** Equal definitions share an id, so each stands once in a picture, however often it is used. */
const definitions = new Map<string, Definition>();

const referencesIn = (markup: string): string[] =>
  [...markup.matchAll(/#(p[a-z0-9]+-[a-z0-9]+)/g)].map(([, id = '']) => id);

const define = (write: (id: string) => string): string => {
  const text = write('');
  let hash = 5381;
  for (let index = 0; index < text.length; index++)
    hash = (Math.imul(hash, 33) ^ text.charCodeAt(index)) >>> 0;
  const id = `p${hash.toString(36)}-${text.length.toString(36)}`;
  if (!definitions.has(id)) definitions.set(id, { markup: write(id), uses: referencesIn(text) });
  return id;
};

/** A whole picture: the drawing with all definitions that it needs. */
export const picture = (width: number, height: number, drawing: string): string => {
  const found = new Map<string, string>();
  const collect = (ids: string[]): void => {
    for (const id of ids) {
      const definition = definitions.get(id);
      if (!definition || found.has(id)) continue;
      found.set(id, definition.markup);
      collect(definition.uses);
    }
  };
  collect(referencesIn(drawing));
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}"><defs>${[...found.values()].join('')}</defs>${drawing}</svg>`;
};

// Colours

const channels = (color: string): [number, number, number] => {
  const hex = color.length === 4 ? color.replace(/[^#]/g, '$&$&') : color;
  const value = Number.parseInt(hex.slice(1, 7), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};

const toHex = (rgb: number[]): string =>
  `#${rgb
    .map((value) =>
      Math.round(Math.min(255, Math.max(0, value)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

export const mix = (one: string, other: string, share: number): string => {
  const [from, to] = [channels(one), channels(other)];
  return toHex(from.map((value, index) => value + ((to[index] ?? 0) - value) * share));
};
export const lighter = (color: string, share = 0.25): string => mix(color, '#ffffff', share);
/** Shadows turn a little to plum, as they do in warm light. */
export const darker = (color: string, share = 0.25): string => mix(color, '#3a1030', share);

// Fills

/** "#rrggbb" or "#rrggbbaa", spread evenly over the gradient. */
const stops = (colors: string[]): string =>
  colors
    .map((color, index) => {
      const opacity = color.length === 9 ? Number.parseInt(color.slice(7), 16) / 255 : 1;
      const place = colors.length > 1 ? index / (colors.length - 1) : 0;
      return `<stop offset="${place.toFixed(2)}" stop-color="${color.slice(0, 7)}"${opacity < 1 ? ` stop-opacity="${opacity.toFixed(2)}"` : ''}/>`;
    })
    .join('');

const linear =
  (direction: string) =>
  (...colors: string[]): string =>
    `url(#${define((id) => `<linearGradient id="${id}" ${direction}>${stops(colors)}</linearGradient>`)})`;

export const down = linear('x1="0" y1="0" x2="0" y2="1"');
export const across = linear('x1="0" y1="0" x2="1" y2="0"');
export const slant = linear('x1="0" y1="0" x2="1" y2="1"');

const radial =
  (place: string) =>
  (...colors: string[]): string =>
    `url(#${define((id) => `<radialGradient id="${id}" ${place}>${stops(colors)}</radialGradient>`)})`;

/** From the middle to the rim. */
export const glow = radial('cx="0.5" cy="0.5" r="0.5"');
/** Lit from the upper left, like a ball. */
export const ball = radial('cx="0.36" cy="0.3" r="0.75"');

// Shapes

/** A number from 0 to 1 that looks drawn by lot, and is the same each time. */
export const lot = (index: number): number => {
  const value = Math.sin(index * 12.9898 + 4.1414) * 43758.5453;
  return value - Math.floor(value);
};

const short = (value: number): string => `${Math.round(value * 100) / 100}`;
/** Numbers in a path or attribute, without endless decimals. */
export const n = (parts: TemplateStringsArray, ...values: (number | string)[]): string =>
  parts.reduce((text, part, index) => {
    const value = values[index - 1];
    return text + (typeof value === 'number' ? short(value) : (value ?? '')) + part;
  });

export const path = (d: string, fill: string, more = ''): string =>
  `<path d="${d}" fill="${fill}"${more && ` ${more}`}/>`;
export const line = (d: string, color: string, width: number, more = ''): string =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${more && ` ${more}`}/>`;
export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, more = ''): string =>
  n`<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${more && ` ${more}`}/>`;
export const circle = (x: number, y: number, r: number, fill: string, more = ''): string =>
  ellipse(x, y, r, r, fill, more);
export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  r: number,
  fill: string,
  more = '',
): string =>
  n`<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}" fill="${fill}"${more && ` ${more}`}/>`;

/** A drawing around (0, 0), brought to its place. */
export const at = (x: number, y: number, drawing: string, scale = 1, turn = 0): string =>
  n`<g transform="translate(${x} ${y})${turn ? n` rotate(${turn})` : ''}${scale === 1 ? '' : n` scale(${scale})`}">${drawing}</g>`;

/** Something drawn many times: its markup stands once, each place only refers to it. */
export const stamp = (drawing: string) => {
  const id = define((own) => `<g id="${own}">${drawing}</g>`);
  return (x: number, y: number, scale = 1, turn = 0): string =>
    n`<use href="#${id}" transform="translate(${x} ${y})${turn ? n` rotate(${turn})` : ''} scale(${scale})"/>`;
};

/** A shape that hides what lies outside of it. */
export const within = (shape: string, drawing: string): string =>
  `<g clip-path="url(#${define((id) => `<clipPath id="${id}">${shape}</clipPath>`)})">${drawing}</g>`;

/** What lies on the ground beneath a thing of this half width. */
export const shadow = (x: number, y: number, width: number, strength = 0.34): string => {
  const alpha = (share: number) =>
    `#3a1030${Math.round(255 * strength * share)
      .toString(16)
      .padStart(2, '0')}`;
  return (
    ellipse(x, y, width * 1.25, width * 0.24, glow(alpha(0.6), alpha(0.35), '#3a103000')) +
    ellipse(x, y, width * 0.95, width * 0.13, glow(alpha(1), alpha(0.6), '#3a103000'))
  );
};

// Illustrations

export type IllustrationName = keyof typeof illustrations;
export const isIllustration = (name: string): name is IllustrationName => Object.hasOwn(illustrations, name);

/** Another colour for an illustration: the hue turned by degrees, its strength and light multiplied. */
export interface Tint {
  hue?: number;
  strength?: number;
  light?: number;
}

const recolour = (color: string, { hue = 0, strength = 1, light = 1 }: Tint): string => {
  const [red, green, blue] = channels(color).map((value) => value / 255) as [number, number, number];
  const most = Math.max(red, green, blue);
  const least = Math.min(red, green, blue);
  const range = most - least;
  const middle = (most + least) / 2;
  const sector =
    range === 0
      ? 0
      : most === red
        ? ((green - blue) / range + 6) % 6
        : most === green
          ? (blue - red) / range + 2
          : (red - green) / range + 4;
  const saturation = range === 0 ? 0 : range / (1 - Math.abs(2 * middle - 1));
  const turned = (sector * 60 + hue + 360) % 360;
  const lightness = Math.min(1, middle * light);
  const spreadOut = Math.min(1, saturation * strength) * Math.min(lightness, 1 - lightness);
  return toHex(
    [0, 8, 4].map((offset) => {
      const place = (offset + turned / 30) % 12;
      return 255 * (lightness - spreadOut * Math.max(-1, Math.min(place - 3, 9 - place, 1)));
    }),
  );
};

type PlaceArt = (x: number, y: number, size: number, turn?: number) => string;
const drawn = new Map<string, PlaceArt>();

const prepare = (name: IllustrationName, tint: Tint | undefined): PlaceArt => {
  const body = tint
    ? illustrations[name]
        .replace(/#(?:[0-9a-f]{6}|[0-9a-f]{3})(?=")/gi, (color) => recolour(color, tint))
        // Both may stand in one picture.
        .replace(/(id="|url\(#)(\w+)/g, `$1$2t${drawn.size}`)
    : illustrations[name];
  const place = stamp(`<g transform="translate(-16 -16)">${body}</g>`);
  return (x, y, size, turn = 0) => place(x, y, size / 32, turn);
};

/** An illustration; it is placed by its middle, `size` wide and high. */
export const art = (name: IllustrationName, tint?: Tint): PlaceArt => {
  const key = `${name} ${JSON.stringify(tint ?? '')}`;
  const known = drawn.get(key) ?? prepare(name, tint);
  drawn.set(key, known);
  return known;
};
