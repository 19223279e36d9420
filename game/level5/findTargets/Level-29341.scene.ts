// He has buried all that reminds him of her, and the dog digs it up again. All the while a bush comes nearer. She is behind it: she has
// come for the dog, she says. Told to fill the holes, the dog begins with the ring's.

import { oval } from '../../../art/draw.ts';
import { animal, drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, figure, picture, standee } from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

const mound = drawing(
  () => oval(0, 0, 66, 34, '#8a5a3c') + oval(-6, -8, 50, 22, '#a06a46') + oval(20, 4, 12, 6, '#7a4d33'),
);
/** Some are buried so deep that only what they do comes out. */
const SIGNS: { readonly [S in Souvenir]?: readonly [sign: PropName, mound: string] } = {
  scarf: ['icon:yarn', '露出毛线的土堆'],
  ticket: ['icon:popcorn', '冒爆米花的土堆'],
  bear: ['icon:coin', '露出硬币的土堆'],
  umbrella: ['icon:droplet', '冒水滴的土堆'],
  shell: ['icon:water-wave', '冒水花的土堆'],
  guitar: ['notes', '冒音符的土堆'],
  book: ['icon:fire', '冒火苗的土堆'],
  ring: ['sparkles', '左下闪闪发亮的土堆'],
};
/** Two names were carved there. */
const carved = collage(
  ['tree', 0, 0, 190],
  [drawing(() => oval(0, 0, 17, 13, '#5a3524') + oval(9, 10, 8, 6, '#5a3524')), 0, -62],
);
/** With the earth thrown out beside it. */
const hole = drawing(
  () => oval(0, 0, 66, 28, '#a06a46') + oval(0, 3, 52, 19, '#4a2c1e') + oval(58, 10, 26, 14, '#8a5a3c'),
);
const buried = (what: Art | PropName, size: number, sign: Art | PropName = what) => ({
  what: collage([sign, 0, 25, size * (sign === what || sign === 'sparkles' ? 0.8 : 0.55), 14], [mound, 0, -8]),
  found: collage([hole, 0, -20], [what, 0, 34, size]),
});

/** The picture, size, place and name of each, and his line when he sees it again. */
const SOUVENIRS = {
  scarf: ['icon:scarf', 90, [-290, 130], '围巾', '她织的，一头宽一头窄'],
  ticket: ['icon:admission-tickets', 84, [-140, 150], '电影票', '她睡着了，我看完给她讲的'],
  cup: ['cup', 84, [20, 130], '情侣杯', '一对的，那只她带走了'],
  bear: ['icon:teddy-bear', 96, [180, 150], '小熊', '夹了两百块才夹上来'],
  umbrella: ['icon:umbrella', 100, [310, 110], '雨伞', '下雨的时候，都歪在她那边'],
  book: ['icon:open-book', 90, [-310, -5], '菜谱', '就做过一次，消防车来了'],
  camera: ['icon:camera', 84, [-150, 10], '相机', '里面三千张，都是她'],
  shell: ['icon:spiral-shell', 80, [-130, -190], '贝壳', '她说能听见大海，我听见肚子叫'],
  guitar: ['icon:guitar', 110, [170, 28], '吉他', '我就会一首，她回回点这首'],
  letter: ['icon:love-letter', 84, [310, -15], '情书', '错别字都是她帮我改的'],
  ring: ['icon:ring', 76, [-300, -190], '戒指', '这个，还没来得及送'],
} as const satisfies Readonly<Record<string, readonly [PropName, number, readonly [number, number], string, string]>>;
type Souvenir = keyof typeof SOUVENIRS;

export default findTargets({
  id: 29341,
  name: '全给你找出来',
  title: '帮小狗挖出12样东西',
  levelType: '找茬',
  view: { at: [40, -262], width: 660 },
  unseen: 'plain',
  bubbles: {
    dog: { at: [-95, -300], who: 'dogSk', voice: 'boy' },
    he: { at: [40, -236], who: 'heSk' },
    she: { at: [240, -214], who: 'herself', tail: 'right' },
  },
  lines: {
    start: ['he', '都埋了，我早把她忘了'],
    start_2: ['dog', '汪，有一样闻得着，就是挖不着'],
    herself_2: ['he', '那正好，狗在戒指也在'],
    win: ['she', '坑填上，咱们回家'],
    win_2: ['he', '等等，戒指呢'],
    win_3: ['dog', '汪，你不是说填上吗'],
  },
  goes: { win_2: { dogSk: [-190, -280] } },
  vain: {
    bill: ['he', '水电费，埋了也得交'],
    hoop: ['he', '钥匙圈，我拿它练过求婚'],
    mole: ['baby', '这是我家，请敲门'],
    bone: ['dog', '汪，这根是我埋的，别动'],
    leftBush: ['dog', '汪，这丛老实，它不会走'],
    tree: ['he', '刻过俩名字，让我拿泥糊上了'],
    heSk: ['he', '我没哭，风大'],
    before_herself: { dogSk: ['dog', '汪，土里就十一样，那香味越来越近'] },
  },
  sounds: { bgm: { music: 'home' } },
  picture: {
    garden: picture(backdrop('meadow', 'evening')),
    bill: picture(buried('icon:envelope', 84).what, { at: [180, -118] }),
    hoop: picture(buried('keyRing', 76).what, { at: [36, -126] }),
    mole: picture(buried('icon:hamster', 84).what, { at: [318, -140] }),
    tree: picture(carved, { stands: [-305, 168] }),
    bone: picture(buried('icon:bone', 84).what, { at: [24, -6] }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(SOUVENIRS).map(([name, [what, size, at, card, says]]): [string, Hideout] => {
        const [sign, where = `埋着${card}的土堆`] = SIGNS[name as Souvenir] ?? [];
        return [
          name,
          { ...buried(what, size, sign), place: { at }, card, icon: what, tip: toTap(where), says: ['he', says] },
        ];
      }),
    ) as { readonly [S in Souvenir]: Hideout }),
    herself: {
      what: standee(person('woman', { pose: 'crouch', mood: 'shy' }), 0.36),
      found: standee(person('woman', { mood: 'shy' }), 0.46),
      place: { stands: [360, -450] },
      foundAt: { stands: [260, -450] },
      size: [300, 155], // all of the bush
      card: '她',
      icon: 'icon:red-heart',
      tip: '点击树丛后面的她',
      says: ['she', '我，我来看狗的'],
      behind: { before_win: picture('bush', { stands: [356, -460], size: 295 }) },
    },
  },
  front: {
    after_win_2: picture(mound, { at: [-300, -165], size: [180, 116], hidden: true }), // over the ring
    leftBush: picture('bush', { stands: [-280, -460], size: 250 }),
    heSk: figure(
      person('man', {
        mood: 'sad',
        acts: {
          at_herself: { motion: 'shake', mood: 'shocked' },
          at_win: { motion: 'happy', mood: 'love' },
          at_win_2: { motion: 'shake', mood: 'shocked' },
        },
      }),
      {
        at: [20, -450],
        scale: 0.42,
      },
    ),
    dogSk: figure(animal('dog', { mood: 'joy', acts: { at_win: 'jump' } }), {
      at: [-95, -450],
      scale: 0.42,
    }),
  },
});
