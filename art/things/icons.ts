// Finds and draws icons of the one icon set used for props.
import { createRequire } from 'node:module';
import { dark, type Hex, oval, type Svg } from '../draw.ts';
import { lazy } from './drawing.ts';
import { unknown } from './nearest.ts';

interface IconSet {
  readonly icons: Readonly<
    Record<string, { readonly body: string; readonly width?: number; readonly height?: number }>
  >;
  readonly width?: number;
  readonly height?: number;
}

const SET = '@iconify-json/fluent-emoji-flat';
// Only words that the icon names do not contain themselves.
const SYNONYMS = pairs(`
  bag=handbag money=money-bag cash=dollar-banknote banknote=dollar-banknote sofa=couch-and-lamp couch=couch-and-lamp
  lamp=light-bulb flower=tulip flowers=bouquet car=automobile plane=airplane boat=sailboat phone=mobile-phone
  computer=laptop tv=television photo=framed-picture picture=framed-picture painting=framed-picture
  mirrorball=mirror-ball magnifier=magnifying-glass-tilted-left clue=magnifying-glass-tilted-left knife=kitchen-knife
  sword=dagger gun=water-pistol glue=lotion-bottle perfume=lotion-bottle cream=lotion-bottle shampoo=lotion-bottle
  heel=high-heeled-shoe highheel=high-heeled-shoe mice=mouse shoe=mans-shoe shoes=mans-shoe sneaker=running-shoe
  boot=womans-boot slippers=thong-sandal sandal=womans-sandal flipflops=thong-sandal shirt=t-shirt
  clothes=womans-clothes trousers=jeans pants=jeans underwear=briefs swimsuit=one-piece-swimsuit hat=womans-hat
  cap=billed-cap helmet=rescue-workers-helmet mask=performing-arts necklace=prayer-beads beads=prayer-beads
  jewel=gem-stone diamond=gem-stone gift=wrapped-gift present=wrapped-gift cake=birthday-cake rice=cooked-rice
  noodles=steaming-bowl soup=pot-of-food meat=meat-on-bone steak=cut-of-meat apple=red-apple drink=cup-with-straw
  juice=beverage-box milk=glass-of-milk tea=teacup-without-handle coffee=hot-beverage beer=beer-mug wine=wine-glass
  water=potable-water bowl=bowl-with-spoon pan=cooking pot=pot-of-food medicine=pill bandage=adhesive-bandage
  blood=drop-of-blood grave=headstone tomb=headstone trap=mouse-trap rope=knot cage=basket box=package letter=envelope
  mail=envelope book=closed-book bin=wastebasket trash=wastebasket rubbish=wastebasket toiletpaper=roll-of-paper
  tissue=roll-of-paper stone=rock stick=wood tree=deciduous-tree pine=evergreen-tree grass=herb plant=potted-plant
  clock=mantelpiece-clock alarm=alarm-clock lantern=red-paper-lantern torch=flashlight bulb=light-bulb
  lightning=high-voltage thunder=cloud-with-lightning rain=cloud-with-rain snow=snowflake moon=crescent-moon
  wind=dashing-away wave=water-wave puddle=droplet tears=sweat-droplets bull=ox hen=chicken kitten=cat puppy=dog
  dinosaur=t-rex bee=honeybee bunny=rabbit vampire=woman-vampire zombie=man-zombie devil=angry-face-with-horns
  angel=baby-angel skeleton=skull pumpkin=jack-o-lantern witch=woman-mage wizard=man-mage doctor=health-worker
  nurse=woman-health-worker police=police-officer  king=person-with-crown queen=princess
  bride=woman-with-veil  vase=amphora chest=toolbox  ball=soccer-ball
  toy=teddy-bear doll=nesting-dolls fan=folding-hand-fan comb=hair-pick brush=paintbrush makeup=lipstick
  nailpolish=nail-polish haircut=scissors glass=tumbler-glass mop=broom tool=wrench tools=toolbox saw=carpentry-saw
  spade=pick weapon=crossed-swords shop=convenience-store restaurant=fork-and-knife home=house temple=shinto-shrine
  palace=japanese-castle   cupboard=file-cabinet  bath=bathtub 
  heart=red-heart love=red-heart anger=anger-symbol sleep=zzz idea=light-bulb no=cross-mark yes=check-mark-button
  gold=coin  contract=page-with-curl paper=page-facing-up bill=receipt bike=bicycle
  question-mark=red-question-mark firework=fireworks mortar-board=graduation-cap fairy=woman-fairy genie=man-genie motorbike=motorcycle truck=delivery-truck chopper=helicopter
`);
const DULL = new Set(
  `a an the of with and in on to for his her old new big small little red blue green white black broken dirty wet
  ladies lady mans womans pair some`.split(/\s+/),
);
const VARIANT = /-(default|light|medium-light|medium|medium-dark|dark)$/;

function pairs(text: string): ReadonlyMap<string, string> {
  const entries = text.trim().split(/\s+/);
  return new Map(entries.map(entry => entry.split('=') as [string, string]));
}

// The names are a small file and the pictures a very large one, which is read only when something is drawn.
const read = createRequire(import.meta.url);
const names = lazy(() => {
  const { categories }: { categories: Readonly<Record<string, readonly string[]>> } = read(`${SET}/metadata.json`);
  const all = [...new Set(Object.values(categories).flat())];
  return {
    all: new Set(all),
    plain: all.filter(name => !VARIANT.test(name)),
  };
});
const pictures = lazy((): IconSet => read(`${SET}/icons.json`));

const singular = (word: string) =>
  word
    .replace(/(l|r|ea|oa)ves$/, '$1f')
    .replace(/ves$/, 'fe')
    .replace(/(ch|sh|ss|x)es$/, '$1')
    .replace(/(?<!sh)oes$/, 'o')
    .replace(/ies$/, 'y')
    .replace(/([^s])s$/, '$1');

const wordsOf = (phrase: string) =>
  phrase
    .toLowerCase()
    .replace(/['’]/g, '')
    .split(/[^a-z0-9]+/)
    .filter(Boolean);
/** The words of a phrase that say what it is about. */
export const tellingWords = (phrase: string) => wordsOf(phrase).filter(w => !DULL.has(w) && !DULL.has(singular(w)));

/** The icon for an English word or phrase, or undefined: what is only near is another thing. */
export function findIcon(phrase: string): string | undefined {
  const { all } = names();
  const known = (name: string) => [name, SYNONYMS.get(name)].find(n => n !== undefined && all.has(n));
  const words = wordsOf(phrase);
  return [words.join('-'), words.join(''), tellingWords(phrase).join('-')]
    .map(word => known(word) ?? known(singular(word)))
    .find(Boolean);
}

/** Every word that names an icon outright. */
export const iconWords = () => [...names().plain, ...SYNONYMS.keys()];

/** The name of the icon for a word, asked for by exact name first and then by meaning. Throws when there is none. */
export function iconName(word: string): string {
  const plain = word.replace(/^icon:/, '');
  const found = names().all.has(plain) ? plain : findIcon(plain);
  if (!found) throw unknown('icon', plain, iconWords());
  return found;
}

/** Bags of the set that can be open: the middle of the mouth, half its width and height, and the colour of its rim. */
const MOUTHS: { readonly [icon: string]: readonly [x: number, y: number, wide: number, high: number, rim: Hex] } = {
  backpack: [0, -74, 28, 13, '#fcd53f'],
  handbag: [0, -64, 31, 11, '#6d4534'],
  'clutch-bag': [0, -66, 38, 12, '#ffb02e'],
  toolbox: [0, -64, 38, 10, '#ca0b4a'],
};
export const canOpen = (icon: string): boolean => icon in MOUTHS;
/** To lie on the icon that stands on 0,0. */
export function mouth(icon: string): Svg {
  const [x, y, wide, high, rim] = MOUTHS[icon]!;
  return oval(x, y, wide, high, rim) + oval(x, y + 1, wide - 3.5, high - 3.5, dark(rim, 0.85));
}

/** The skin of emoji, and of people here. */
const SKIN = [['#ffd7c2', '#ffcfa8']] as const;
/**
 * The set's coconut is grey inside, like a stone, its hammer has a head that can't be seen on a rug, its peach is an orange, its
 * mushroom a toadstool, its plaster blue, its feather a dry leaf, its ice cream as pale as a card,
 * its goose as brown as a duck, and hens lay no blue eggs.
 */
const REPAINTED: { readonly [icon: string]: readonly (readonly [was: string, now: string])[] } = {
  coconut: [
    ['#9b9b9b', '#ffffff'],
    ['#d3d3d3', '#f1e6d6'],
  ],
  hammer: [
    ['#b4acbc', '#5f6c88'],
    ['#cdc4d6', '#8492ad'],
  ],
  handshake: [
    ['#ffc83d', '#ffcfa8'],
    ['#f59f00', '#f0b48c'],
    ['#d67d00', '#d08f68'],
  ],
  peach: [
    ['#ff822d', '#ffb3a3'],
    ['#ff6723', '#f0607f'],
  ],
  mushroom: [
    ['#f8312f', '#b9774a'],
    ['#fbb8ab', '#e6c39a'],
    ['#ffce7c', '#f6e6cc'],
  ],
  'adhesive-bandage': [
    ['#26c9fc', '#eeb98a'],
    ['#00a6ed', '#cf9263'],
  ],
  feather: [
    ['#f3ad61', '#e6ecf7'],
    ['#a56953', '#a9b7d1'],
    ['#d3883e', '#8a9bbd'],
  ],
  'soft-ice-cream': [['#ffdea7', '#ffb9cc']],
  goose: [
    ['#a56953', '#e6ebf5'],
    ['#ffce7c', '#ffffff'],
    ['#6d4534', '#a3b1cb'],
  ],
  'nest-with-eggs': [
    ['#26c9fc', '#ffe9d2'],
    ['#00a6ed', '#f0cfae'],
  ],
};
/** These bring a sky, a moon or the sea along: the part of that colour is left out. */
const WITHOUT: Readonly<Record<string, string>> = {
  fireworks: '#533566',
  sparkler: '#533566',
  tent: '#ffb02e',
};

const whitePetal = (angle: number): Svg =>
  `<ellipse cx="16" cy="8.2" rx="5" ry="6.5" fill="#fff" stroke="#d5dbe8" stroke-width=".8" transform="rotate(${angle} 16 16)"/>`;

/**
 * The set has a shirt for a necktie, boulders for fog, half a head for a face of the wind, a stamp for a white flower, a
 * heart on a stick for a plunger, a bank on its coin, and a puzzle cube for a small telephone. These are drawn in its squares.
 */
const REDRAWN: { readonly [icon: string]: Svg } = {
  necktie:
    '<path fill="#b3243f" d="M12 1.5h8l-1.8 6h-4.4z"/><path fill="#e23f5a" d="M13.8 7.5h4.4L22 25l-6 6-6-6z"/>' +
    '<path stroke="#f59aa9" stroke-width="1.7" d="m13.1 14.2 4.8-2.6M12.2 19.3l7-3.8m-7.8 8.3 8.9-4.9"/>',
  'white-flower': `${[0, 72, 144, 216, 288].map(whitePetal).join('')}<circle cx="16" cy="16" r="3.6" fill="#fcc21b"/>`,
  'mobile-phone':
    '<rect x="6.5" y="1" width="19" height="30" rx="3.6" fill="#3b3358"/><rect x="8.3" y="4" width="15.4" height="23.6" rx="1.4" fill="#7cc6fa"/>' +
    '<path fill="#a9dbfd" d="M8.3 16.5 20 4h3.7v4L8.3 24.3z"/><path stroke="#8d86ad" stroke-width="1.1" stroke-linecap="round" d="M14 2.5h4"/>' +
    '<g fill="#fff"><rect x="10" y="22.3" width="3.4" height="3.4" rx="1"/><rect x="14.3" y="22.3" width="3.4" height="3.4" rx="1"/><rect x="18.6" y="22.3" width="3.4" height="3.4" rx="1"/></g>',
  plunger:
    '<path fill="#c9824c" d="M14.6 2h2.8v17h-2.8z"/><path fill="#f2455f" d="M9 25c0-5 2.5-8 7-8s7 3 7 8z"/>' +
    '<path fill="#c2304a" d="M7.5 24.5h17a1.5 1.5 0 0 1 0 4h-17a1.5 1.5 0 0 1 0-4z"/>',
  coin:
    '<circle cx="16" cy="16" r="14" fill="#f9c23c"/><circle cx="16" cy="16" r="11" fill="#eda92c"/>' +
    '<path fill="none" stroke="#fff0b8" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round" d="m11 9 5 6.5 5-6.5M16 15.5V23.5M11.5 16h9M11.5 19.800h9"/>',
  fog:
    '<g stroke-linecap="round" stroke-width="4.2"><path stroke="#c3ccda" d="M8 7h17M4 25h13"/>' +
    '<path stroke="#a9b5c7" d="M4 13h20M10 19h18M22 25h5"/></g>',
  'wind-face':
    '<path fill="#9fd3f5" d="M6.5 25a5.5 5.5 0 0 1-1.7-10.7A6.5 6.5 0 0 1 11 7.5a7 7 0 0 1 11.5 4.4A6.7 6.7 0 0 1 19 25z"/>' +
    '<path fill="none" stroke="#2b2230" stroke-width="1.3" stroke-linecap="round" d="M10 14.5q1.5 1.3 3 0m3.5 0q1.5 1.3 3 0"/>' +
    '<circle cx="10.3" cy="18.3" r="1.7" fill="#f7a9b8"/><circle cx="19.5" cy="19.3" r="1.9" fill="#2b2230"/>' +
    '<path fill="none" stroke="#6fb6e8" stroke-width="1.6" stroke-linecap="round" d="M24.5 17.5 30 15.5M25 20h6m-6.5 2.5 5.5 2"/>',
};

/** An icon as nested SVG, x/y being the top left corner. */
export function icon(word: string, x: number, y: number, size: number): Svg {
  const set = pictures();
  const name = iconName(word);
  // People and their hands are yellow unless one asks for a skin.
  const { body, width = set.width ?? 32, height = set.height ?? 32 } = set.icons[`${name}-light`] ?? set.icons[name]!;
  const whole = WITHOUT[name] ? body.replace(new RegExp(`<path fill="${WITHOUT[name]}"[^>]*/>`), '') : body;
  const painted = (REPAINTED[name] ?? SKIN).reduce(
    (svg, [was, now]) => svg.replaceAll(was, now),
    REDRAWN[name] ?? whole,
  );
  return `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 ${width} ${height}">${painted}</svg>`;
}
