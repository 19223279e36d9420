// Nobody says a word, and each makes one sound. Whoever has a family understands.
// The sound tells what is wanted, but not always what one thinks first.

import { line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, group, picture, standee, words } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';

const tissues = drawing(
  () =>
    shape('-30,-50 -44,-104 -14,-92 8,-116 26,-90 48,-98 30,-50', '#ffffff') +
    line('-10,-90 -2,-58', '#d9e3f5', 5) +
    line('18,-86 12,-58', '#d9e3f5', 5) +
    rect(-80, -54, 160, 84, '#6db7f2', 12) +
    oval(0, -52, 46, 9, '#3f86c6') +
    rect(-80, -6, 160, 14, '#ffffff'),
);
const tin = drawing(
  () =>
    rect(-76, -46, 152, 92, '#3f78e0') +
    oval(0, 46, 76, 20, '#2f5fb8') +
    oval(0, -46, 76, 20, '#cfd5e2') +
    oval(0, -46, 58, 13, '#aeb6c8'),
);
const fishTin = collage([tin, 0, 0, 152], ['icon:fish', 0, -12, 78]);

/** Light from the screen on the floor. */
const glow = drawing(() => oval(0, 0, 96, 46, '#b9c8f5'));

/** They all want it quiet, as loudly as they can. */
const HUSH = {
  animation: 'still',
  at_win2: { motion: 'shout', mood: 'angry' },
  at_win3: { motion: 'still', mood: 'shocked' },
} as const;

export default rolePagesScene({
  id: 31919,
  name: '开口我就懂',
  title: '听一声，就知道要啥',
  levelType: '搞笑',
  larger: 1.8,
  inOneList: 'shuffled',
  captions: 'name',
  bubbles: {
    sneezer: { at: [-220, 70], who: 'sneezerSk' },
    grandpa: { at: [255, 95], who: 'grandpaSk', tail: 'right' },
    child: { at: [-105, 25], voice: 'baby', who: '' },
  },
  lines: { win: ['sneezer', '阿，阿，阿嚏'], win2: ['grandpa', '嘘！！！'], win3: ['child', '哇'] },
  pages: [
    {
      name: '饭馆的大叔',
      who: { role: 'man', hair: 'balding', mood: 'shocked' },
      place: backdrop('restaurant'),
      // Water doesn't help.
      things: {
        bar: picture('table', { stands: [195, -335], size: [230, 110] }),
        glass1: picture('glassOfWater', { stands: [130, -228], size: 70 }),
        glass2: picture('glassOfWater', { stands: [195, -228], size: 70 }),
        glass3: picture('glassOfWater', { stands: [260, -228], size: 70 }),
      },
      waits: 'shake',
      asks: '嘶，哈，嘶，哈',
      refuses: '嘶嘶嘶嘶',
      gifts: [
        {
          name: '冰棍',
          icon: 'popsicle',
          says: '哈',
          almost: { 一杯水: '咕嘟，嘶，嘶嘶嘶' },
          worn: { icon: 'draw:popsicle', at: 'handRight', size: 110 },
        },
      ],
    },
    // The paper is there; he can't read his own.
    {
      name: '厕所里的爸爸',
      who: {
        role: 'father',
        wears: 'pyjamas',
        mood: 'worried',
        pose: 'sit',
        slots: { news: { icon: 'newspaper', at: 'handLeft', size: 120 } },
      },
      place: backdrop('bathroom'),
      cheers: { motion: 'nod', mood: 'joy', pose: 'sit' },
      behind: { toilet: picture('toilet', { stands: [-125, -340], size: 220 }) },
      things: { roll: picture('icon:roll-of-paper', { at: [190, 80], size: 90 }) },
      asks: '那个，那个呢',
      refuses: '不是那个，是那个',
      thanks: '嗯，嗯，哈哈哈',
      gifts: [
        {
          name: '老花镜',
          icon: 'icon:glasses',
          says: '对，就是那个',
          almost: { 纸巾: '那个有，缺那个' },
          worn: { look: 'glasses' },
        },
      ],
    },
    // So one calls a cat.
    {
      name: '楼道的阿姨',
      who: { role: 'woman', hair: 'curly', wears: 'modern', color: 'purple', mood: 'happy' },
      place: backdrop('hallway'),
      waits: 'lookAround',
      asks: '啧，啧啧啧',
      refuses: '啧，啧，不出来',
      thanks: '啧啧啧，真乖',
      gifts: [{ name: '罐头', icon: fishTin, says: '啧啧，哎，出来了', almost: { 一把瓜子: '啧啧，咪咪，咪咪' } }],
      behind: {
        raw_3: group({
          shy: picture('cat', { stands: [222, -318], size: 130 }),
          plant: picture('plant', { stands: [190, -340], size: 190 }),
        }),
        new_3: group({
          plant: picture('plant', { stands: [260, -320], size: 190 }),
          cat: picture('cat', { stands: [110, -340], size: 130 }),
          tin: picture(fishTin, { stands: [200, -345], size: 70 }),
        }),
      },
    },
    {
      name: '厨房的男孩',
      who: { role: 'boy', mood: 'shocked' },
      place: backdrop('kitchen'),
      asks: '嗝，嗝',
      refuses: '嗝，嗝，嗝',
      gifts: [
        {
          name: '一杯水',
          icon: 'glassOfWater',
          says: '咕嘟，嗝，没了',
          almost: { 盒饭: '吧唧，嗝，嗝嗝嗝', 遥控器: '滴，嗝，滴' },
          worn: { icon: 'draw:glassOfWater', at: 'handRight', size: 100 },
        },
      ],
    },
    // Full, and the neighbours are quarrelling.
    {
      name: '房顶的猫',
      who: { animal: 'cat', mood: 'smug' },
      voice: 'baby',
      place: backdrop('rooftop', 'evening'),
      scale: 1.1,
      asks: '喵，嗝，喵喵',
      refuses: '喵，喵喵喵',
      thanks: '咔，咔，喵哈哈',
      things: {
        bone: picture('fishBone', { stands: [-250, -350], size: 90 }),
        he: picture(standee(person('boss', { mood: 'angry' }), 0.44), { stands: [155, -325] }),
        she: picture(standee(person('mother', { mood: 'angry' }), 0.44), { stands: [285, -325] }),
        quarrel: picture('icon:anger-symbol', { at: [221, -155], size: 52 }),
      },
      gifts: [
        {
          name: '一把瓜子',
          icon: 'seeds',
          says: '咔，喵，咔',
          almost: { 盒饭: '嗝，喵，别挡着', 罐头: '嗝，喵，别挡着' },
          worn: { icon: 'draw:seeds', at: 'handRight', size: 90 },
        },
      ],
    },
    {
      name: '加班的小哥',
      who: { role: 'clerk', mood: 'hungry' },
      voice: 'monster',
      place: backdrop('office', 'evening'),
      asks: '咕，咕噜噜',
      refuses: '咕，咕咕咕',
      gifts: [
        { name: '盒饭', icon: 'icon:bento-box', says: '吧唧', worn: { icon: 'bento-box', at: 'handRight', size: 120 } },
      ],
      behind: { raw_6: area([420, 250], { at: [-105, -136] }) }, // his desk
    },
    // What frightens her isn't on television: that she could turn off.
    {
      name: '家里的姐姐',
      who: {
        role: 'woman',
        hair: 'bob',
        wears: 'pyjamas',
        mood: 'scared',
        slots: { remote: { icon: 'draw:remote', at: 'handLeft', size: 90 } },
      },
      place: backdrop('livingRoom', 'night'),
      waits: 'scared',
      asks: '啊啊啊啊啊',
      refuses: '啊，啊，还在爬',
      thanks: '呼，哈哈哈',
      gifts: [
        {
          name: '拖鞋',
          icon: 'slippers',
          says: '啪',
          almost: { 遥控器: '滴，滴滴，啊啊啊' },
        },
      ],
      behind: { film: picture(drawProp('television', { show: 'ghost' }), { stands: [200, -245], size: 230 }) },
      things: {
        lit: picture(glow, { at: [62, -312] }),
        raw_7: picture('icon:cockroach', { at: [62, -308], size: 92, angle: 60 }),
        new_7: group({
          flat: picture('icon:cockroach', { at: [62, -308], size: 92, scale: [1, -0.5] }),
          swat: picture('slippers', { at: [72, -290], size: 110 }),
        }),
      },
    },
    {
      name: '村口的爷爷',
      who: { role: 'oldMan', mood: 'worried' },
      place: backdrop('village'),
      asks: '哎哟',
      refuses: '哎哟哟哟',
      cheers: { motion: 'nod', mood: 'joy', pose: 'sit' },
      gifts: [{ name: '椅子', icon: 'chair', says: '哎，舒服' }],
      behind: {
        raw_8: area([480, 315], { at: [-73, -230] }), // room for it
        new_8: picture('chair', { stands: [-125, -340], size: 190 }),
      },
    },
    // She is barefoot already.
    {
      name: '抱娃的妈妈',
      who: {
        role: 'mother',
        mood: 'worried',
        shoes: 'none',
        slots: { child: { icon: 'draw:babyBundle', at: 'handLeft', size: 130 } },
      },
      place: backdrop('bedroom', 'night'),
      cheers: { motion: 'nod', mood: 'happy' },
      asks: '嘘',
      refuses: '嘘，嘘嘘',
      gifts: [
        {
          name: '遥控器',
          icon: 'remote',
          says: '滴，嘘，对',
          almost: { 拖鞋: '嘘，不是我' },
          worn: { icon: 'draw:remote', at: 'handRight', size: 100 },
        },
      ],
      behind: {
        raw_9: group({
          match: picture(drawProp('television', { show: 'soccer-ball' }), { stands: [190, -330], size: 230 }),
          noise: picture('icon:speaker-high-volume', { at: [62, -190], size: 76 }),
        }),
        new_9: picture('television', { stands: [190, -330], size: 230 }),
      },
    },
    {
      name: '公园的女孩',
      who: { role: 'girl', mood: 'cold' },
      place: backdrop('park'),
      asks: '阿，阿，阿',
      refuses: '阿，阿，还没出来',
      gifts: [
        {
          name: '纸巾',
          icon: tissues,
          says: '阿嚏',
          worn: { icon: tissues, at: 'handRight', size: 100 },
        },
      ],
    },
  ],
  // The child sleeps through the sneeze, and not through those who want it quiet.
  finale: {
    night: picture(backdrop('hallway', 'night')),
    clerkSk: figure(person('clerk', { mood: 'happy', acts: HUSH }), { at: [165, -290], scale: 0.84 }),
    sneezerSk: figure(
      person('girl', {
        mood: 'cold',
        acts: {
          animation: { motion: 'shake', mood: 'cold' },
          at_win2: { motion: 'still', mood: 'shy' },
          at_win3: { motion: 'still', mood: 'shocked' },
        },
      }),
      { at: [-245, -345], scale: 0.92 },
    ),
    mumSk: figure(
      person('mother', {
        mood: 'scared',
        shoes: 'none',
        slots: {
          child: { icon: 'draw:babyBundle', at: 'handLeft', size: 140 },
          after_win3: { icon: 'loudly-crying-face', at: 'handLeft', size: 84, dy: -12, hidden: true },
        },
        acts: {
          animation: 'still',
          at_win2: { motion: 'still', mood: 'angry' },
          at_win3: { motion: 'still', mood: 'dizzy' },
        },
      }),
      { at: [40, -345], scale: 0.95 },
    ),
    grandpaSk: figure(person('oldMan', { mood: 'happy', acts: HUSH }), { at: [275, -345], scale: 0.88 }),
    after_win2: group(
      {
        before_win3: group(
          Object.fromEntries(
            (
              [
                [25, 215, 104],
                [170, 305, 72],
              ] as const
            ).map(([x, y, letters], i) => [
              `hush${i}`,
              words('嘘', { letters, color: '#ffffff', rim: '#e8304f', rimWidth: 12 }, { at: [x, y] }),
            ]),
          ),
        ),
      },
      { hidden: true },
    ),
  },
});
