// Nobody says a word, and each makes one sound. Whoever has a family understands.
// The sound tells what is wanted.

import { line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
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

export default rolePagesScene({
  id: 31919,
  name: '开口我就懂',
  title: '听一声，就知道要啥',
  levelType: '搞笑',
  data: { larger: 1.8 },
  inOneList: 'shuffled',
  captions: 'name',
  bubbles: {
    mum: { at: [30, 175], voice: 'woman' },
    sneezer: { at: [-220, 70], voice: 'girl' },
    child: { at: [-105, 25], voice: 'baby', who: '' },
  },
  lines: { win: ['mum', '嘘'], win2: ['sneezer', '阿，阿，阿嚏'], win3: ['child', '哇'] },
  pages: [
    {
      name: '公园的女孩',
      who: { role: 'girl', mood: 'cold' },
      voice: 'girl',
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
    {
      name: '饭馆的大叔',
      who: {
        role: 'man',
        hair: 'balding',
        mood: 'shocked',
        slots: { hot: { icon: 'hot-pepper', at: 'handLeft', size: 90 } },
      },
      voice: 'man',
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
      declines: { 一杯水: '咕嘟，嘶，嘶嘶嘶' },
      gifts: [
        { name: '冰棍', icon: 'popsicle', says: '哈', worn: { icon: 'draw:popsicle', at: 'handRight', size: 110 } },
      ],
    },
    {
      name: '抱娃的妈妈',
      who: {
        role: 'mother',
        mood: 'worried',
        shoes: 'none',
        slots: { child: { icon: 'draw:babyBundle', at: 'handLeft', size: 130 } },
      },
      voice: 'woman',
      place: backdrop('bedroom', 'night'),
      cheers: { motion: 'nod', mood: 'happy' },
      asks: '嘘',
      refuses: '嘘，嘘嘘',
      declines: { 一把瓜子: '嘘，它会咔' },
      gifts: [
        {
          name: '软底拖鞋',
          icon: 'slippers',
          says: '嘘，对',
          worn: { shoes: 'slippers', color: 'pink' },
          insteadOf: { shoes: 'heels' },
        },
      ],
    },
    {
      name: '厨房的男孩',
      who: { role: 'boy', mood: 'shocked', slots: { bun: { icon: 'draw:steamedBun', at: 'handLeft', size: 90 } } },
      voice: 'boy',
      place: backdrop('kitchen'),
      asks: '嗝，嗝',
      refuses: '嗝，嗝，嗝',
      declines: { 盒饭: '吧唧，嗝，嗝嗝嗝' },
      gifts: [
        {
          name: '一杯水',
          icon: 'glassOfWater',
          says: '咕嘟，嗝，没了',
          worn: { icon: 'draw:glassOfWater', at: 'handRight', size: 100 },
        },
      ],
    },
    {
      name: '村口的爷爷',
      who: { role: 'oldMan', mood: 'cry' },
      voice: 'oldMan',
      place: backdrop('village'),
      asks: '哎哟',
      refuses: '哎哟哟哟',
      cheers: { motion: 'nod', mood: 'joy', pose: 'sit' },
      gifts: [{ name: '椅子', icon: 'armchair', says: '哎，舒服' }],
      behind: { new_5: picture('armchair', { stands: [-125, -340], size: 250 }) },
    },
    {
      name: '加班的小哥',
      who: { role: 'clerk', mood: 'hungry', slots: { sticks: { icon: 'chopsticks', at: 'handLeft', size: 90 } } },
      voice: 'monster',
      place: backdrop('office', 'evening'),
      asks: '咕，咕噜噜',
      refuses: '咕，肚子说不是',
      declines: { 罐头: '咕，喵，喵', 一把瓜子: '咔，咔，咕噜噜' },
      gifts: [
        { name: '盒饭', icon: 'icon:bento-box', says: '吧唧', worn: { icon: 'bento-box', at: 'handRight', size: 120 } },
      ],
    },
    {
      name: '家里的姐姐',
      who: { role: 'woman', hair: 'bob', wears: 'pyjamas', mood: 'scared' },
      voice: 'woman',
      place: backdrop('livingRoom', 'night'),
      waits: 'scared',
      asks: '啊啊啊啊啊',
      refuses: '啊，更吓人了',
      gifts: [
        {
          name: '遥控器',
          icon: 'remote',
          says: '呼，哈哈哈，换动画片了',
          worn: { icon: 'draw:remote', at: 'handRight', size: 110 },
        },
      ],
      behind: {
        raw_7: picture(drawProp('television', { show: 'ghost' }), { stands: [190, -300], size: 230 }),
        new_7: picture(drawProp('television', { show: 'rabbit-face' }), { stands: [190, -300], size: 230 }),
      },
    },
    {
      name: '路过的阿姨',
      who: { role: 'woman', hair: 'curly', wears: 'modern', color: 'purple', mood: 'smug' },
      voice: 'woman',
      place: backdrop('hallway'),
      waits: 'lookAround',
      asks: '啧，啧啧',
      refuses: '啧，这个不好聊',
      gifts: [
        {
          name: '一把瓜子',
          icon: 'seeds',
          says: '咔，哎你听说了吗',
          worn: { icon: 'draw:seeds', at: 'handRight', size: 100 },
        },
      ],
    },
    {
      name: '猫',
      who: { animal: 'cat', mood: 'bored' },
      voice: 'baby',
      place: backdrop('rooftop', 'evening'),
      scale: 1.1,
      asks: '喵，不是那个喵，是喵',
      refuses: '喵，听不懂人话吗',
      gifts: [
        {
          name: '罐头',
          icon: fishTin,
          says: '喵，这才是喵',
          worn: { icon: fishTin, at: 'handRight', size: 76 },
        },
      ],
    },
    {
      name: '爸爸',
      who: {
        role: 'father',
        wears: 'pyjamas',
        mood: 'worried',
        slots: { news: { icon: 'newspaper', at: 'handLeft', size: 120 } },
      },
      voice: 'man',
      place: backdrop('bathroom'),
      asks: '那个，那个呢，老地方那个',
      refuses: '不是那个，是那个',
      thanks: '还是你懂我，他们都说我没说话',
      gifts: [{ name: '老花镜', icon: 'icon:glasses', says: '对，就是那个', worn: { look: 'glasses' } }],
    },
  ],
  // She has run out of tissues.
  finale: {
    night: picture(backdrop('hallway', 'night')),
    sneezerSk: figure(
      person('girl', { mood: 'cold', acts: { animation: 'still', at_win2: { motion: 'shake', mood: 'shocked' } } }),
      { at: [-225, -345], scale: 0.92 },
    ),
    mumSk: figure(
      person('mother', {
        mood: 'happy',
        shoes: 'none',
        slots: {
          slippers: { shoes: 'slippers', color: 'pink' },
          child: { icon: 'draw:babyBundle', at: 'handLeft', size: 140 },
          after_win3: { icon: 'loudly-crying-face', at: 'handLeft', size: 84, dy: -12, hidden: true },
        },
        acts: {
          animation: 'still',
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'still', mood: 'dizzy' },
        },
      }),
      { at: [40, -345], scale: 0.95 },
    ),
    manSk: figure(
      person('oldMan', { mood: 'happy', acts: { animation: 'still', at_win2: { motion: 'still', mood: 'shocked' } } }),
      { at: [270, -345], scale: 0.88 },
    ),
  },
});
