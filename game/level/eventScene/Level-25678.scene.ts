// He divorces her for another one. One home gets jewels, the other one books, and in the end he has dinner in neither.

import { line, oval, pair, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, carried, figure, group, picture, shelf } from '../../../workshop/kit/index.ts';
import { chapter } from './chapters.scene.ts';
import { eventScene } from './eventScene.scene.ts';
import { border, half } from './halves.scene.ts';

const hidden = true;
const FLOOR = -440;
const idle = { motion: 'idle', mood: 'neutral' } as const;

/** Of clay, with a wok of wild herbs on it. */
const clayStove = drawing(
  () =>
    rect(-90, -92, 180, 92, '#b98a5e', 12) +
    rect(-98, -104, 196, 20, '#a3754b', 8) +
    shape('-34,0,0 -34,-40 0,-62 34,-40 34,0,0', '#3a2a2e') +
    shape('-22,0,0 -26,-20 -10,-34 0,-50,0 12,-32 26,-18 22,0,0', '#ff7a2e') +
    pair(s => line(`${s * 74},-112 ${s * 92},-124 ${s * 78},-132`, '#3b3145', 8)) +
    oval(0, -112, 80, 22, '#3b3145') +
    oval(0, -114, 64, 14, '#7fae55'),
  () => ({ x: -98, y: -136, width: 196, height: 136 }),
);
/** A bed of bricks with a fire below. */
const brickBed = drawing(
  () =>
    rect(-130, -72, 260, 72, '#c0694c', 6) +
    repeat(12, i =>
      rect(-122 + (i % 4) * 63 + (Math.floor(i / 4) % 2) * 8, -64 + Math.floor(i / 4) * 22, 46, 15, '#a95740', 3),
    ) +
    shape('-26,0,0 -26,-30 0,-48 26,-30 26,0,0', '#3a2a2e') +
    shape('-16,0,0 -18,-16 0,-38,0 18,-16 16,0,0', '#ff7a2e') +
    rect(-138, -88, 276, 20, '#e0c58a', 7) +
    rect(-124, -128, 92, 42, '#d8485a', 14) +
    rect(-124, -110, 92, 8, '#f2a0aa'),
  () => ({ x: -138, y: -128, width: 276, height: 128 }),
);

const father = person('scholar', {
  color: 'purple',
  slots: { huzi: { look: 'moustache' } },
  acts: { animation: idle, at_3: { motion: 'think', mood: 'hungry' } },
});
const mother = person('woman', {
  wears: 'nothing',
  hair: 'bun',
  slots: {
    before_12: { wear: 'raggedDress' },
    after_12: { wear: 'palace', color: 'teal', hidden },
    after_15: { icon: 'open-book', at: 'handLeft', size: 100, hidden },
  },
  acts: { animation: { motion: 'idle', mood: 'worried' }, at_12: { motion: 'happy', mood: 'joy' } },
});
const daughter = person('girl', {
  wears: 'scholar',
  color: 'brown',
  hair: 'buns',
  slots: {
    after_5: { icon: 'notebook', at: 'handLeft', size: 84, hidden },
    after_13: { icon: 'paintbrush', at: 'handRight', size: 90, hidden },
    after_16: { icon: 'books', at: 'handLeft', size: 110, hidden },
  },
  acts: { animation: { motion: 'idle', mood: 'sad' }, at_13: { motion: 'idle', mood: 'happy' } },
});
const mistress = person('beauty', {
  wears: 'palace',
  color: 'pink',
  slots: {
    after_2: { look: 'phoenixHat', hidden },
    after_3: { look: 'necklace', hidden },
    jing: { icon: 'magnifying-glass-tilted-left', at: 'handRight', size: 96, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'bored' },
    at_2: { motion: 'peer', mood: 'smug', shows: ['jing'] },
    at_3: { motion: 'peer', mood: 'joy', shows: ['jing'] },
  },
});

/** Side by side over one book, once they have time. */
const reads = (who: 'woman' | 'girl') =>
  person(who, {
    ...(who === 'girl'
      ? { wears: 'scholar', color: 'brown', hair: 'buns' }
      : { wears: 'palace', color: 'teal', hair: 'bun' }),
    pose: 'desk',
    slots: { shu: { icon: 'open-book', at: 'handRight', size: 100 } },
    acts: { animation: { motion: 'nod', mood: 'happy' } },
  });

export default eventScene({
  id: 25678,
  name: '钱和时间给谁',
  title: '把钱和时间给想要的人',
  levelType: '动脑',
  loses: { seconds: 150 },
  view: { at: [0, -190], width: 740 },
  messageAt: [0, 330],
  bubbles: {
    fuqin_talk: { at: [-270, -70], who: 'nan' },
    san_talk: { at: [-105, -70], voice: 'girl' },
    mama_talk: { at: [105, -70], who: ['mama_du', 'mama'], tail: 'right' },
    nver_talk: { at: [270, -160], who: ['nver_du', 'nver'], tail: 'right' },
    nan_talk: { at: [-150, 160] },
    qi_talk: { at: [150, 160], tail: 'right' },
    fuqin2_talk: { at: [-215, 150] },
    nver2_talk: { at: [60, 190], tail: 'right', voice: 'girl' },
  },
  vain: {
    fuqin: {
      shijian1: ['fuqin_talk', '时间我有，就是没人陪'],
      shijian2: ['fuqin_talk', '时间我有，就是没人陪'],
      biji: ['fuqin_talk', '二十分那本？快塞回去'],
      else: ['fuqin_talk', '我不用钱，她花我就饱了'],
    },
    san: {
      shijian1: ['san_talk', '沙子呀，我当是金粉'],
      shijian2: ['san_talk', '沙子呀，我当是金粉'],
      biji: ['san_talk', '二十分？官人，这是你写的'],
      else: ['san_talk', '轻的不要，要沉的'],
    },
    mama: {
      biji: ['mama_talk', '拜了十年，拜的是她爹的作业本'],
      else: ['mama_talk', '一阵风，衣裳又少一块'],
    },
    nver: ['nver_talk', '没有笔，我拿树枝写'],
    before_10: { qiang: ['mama_talk', '墙裂了，外头下雨里头也下'] },
    after_3: { san: ['san_talk', '够沉了，再拿就抱不动了'] },
    after_12: { before_10: { mama: ['mama_talk', '衣裳有了，这屋还漏着呢'] } },
    after_10: { mama: ['mama_talk', '屋不漏了，闺女念书我也踏实'] },
    after_13: { nver: ['nver_talk', '笔有了，墨得省着用'] },
    shenxiang: ['mama_talk', '拜了十年，他屁股底下好像有东西'],
    nan: { else: ['nan_talk', '纸在我手上，她咋不接'] },
    before_1: { qi: { else: ['qi_talk', '写的啥，拿来我瞧瞧'] } },
  },
  lines: {
    start: ['nan_talk', '休书写好了，错别字你将就看'],
    scene2: ['san_talk', '官人，我头上轻飘飘的'],
    scene2_2: ['mama_talk', '闺女，靠自己，神像都坐不稳'],
    scene3: ['fuqin2_talk', '隔壁县下了战书，我又不会打'],
    wish_3: ['san_talk', '头上沉了，脖子又轻了'],
    wish_10: ['mama_talk', '外头小雨，屋里中雨'],
    wish_11: ['mama_talk', '一锅野菜，煮到第三回了'],
    wish_12: ['mama_talk', '我这身，补丁比布多'],
    wish_13: ['nver_talk', '字我都会，就是写在泥地里'],
    wish_14: ['nver_talk', '太暖和了，书一翻开就睡着'],
    wish_5: ['mama_talk', '拜了十年，神像越坐越高'],
    wish_15: ['mama_talk', '钱够了，就想陪闺女坐会儿'],
    wish_16: ['nver_talk', '书太厚，天黑得太快'],
    clock: ['nver_talk', '这个光会催人，我要能慢慢漏的'],
    late: ['', '都这个点了，饭呢'],
    win: ['fuqin2_talk', '闺女，爹晚上回哪家吃饭'],
    win2: ['nver2_talk', '两家都没做您的'],
  },
  steps: [
    ...chapter(1, [
      { id: 1, tips: '拖动他手里的休书给妻子', takes: 'xiushu', onto: 'qi', says: ['qi_talk', '三个错字，闺女都会写'] },
    ]),
    ...chapter(2, [
      { id: 2, tips: '拖动元宝给粉衣女人', takes: 'money', onto: 'san', says: ['san_talk', '是真金，我咬过了'] },
      {
        id: 3,
        tips: '再拖动元宝给粉衣女人',
        takes: 'money',
        onto: 'san',
        after: 2,
        says: ['san_talk', '别催饭，我还没验完货'],
      },
      {
        id: 10,
        tips: '拖动元宝到寒窑的墙',
        takes: 'money',
        onto: 'qiang',
        says: ['mama_talk', '搬家了，下雨不用打伞睡'],
      },
      { id: 11, tips: '拖动元宝到灶台', takes: 'money', onto: 'zaotai', says: ['mama_talk', '灶拆了，往后下馆子'] },
      { id: 12, tips: '拖动元宝给母亲', takes: 'money', onto: 'mama', says: ['mama_talk', '这料子，舍不得坐下'] },
      { id: 13, tips: '拖动元宝给女儿', takes: 'money', onto: 'nver', says: ['nver_talk', '买了支笔，没买糖'] },
      { id: 14, tips: '拖动元宝到火炕', takes: 'money', onto: 'kang', says: ['nver_talk', '炕换成书桌，不打瞌睡了'] },
      {
        id: 5,
        tips: '下滑神像，|拖动本子给女儿',
        takes: 'biji',
        onto: ['nver', 'mama_box'],
        says: ['nver_talk', '爹当年的作业本，才二十分'],
      },
      {
        id: 15,
        tips: '拖动沙漏给母亲',
        takes: ['shijian1', 'shijian2'],
        onto: 'mama',
        says: ['mama_talk', '陪她念书，我也认得休字了'],
      },
      {
        id: 16,
        tips: '拖动沙漏给女儿',
        takes: ['shijian1', 'shijian2'],
        onto: 'nver',
        says: ['nver_talk', '有时间了，先写三篇'],
      },
    ]),
    ...chapter(3, [
      {
        id: 4,
        tips: '拖动父亲手里的战书给女儿',
        takes: 'zhanshu',
        onto: 'nver2',
        says: ['nver2_talk', '行，先把抚养费结了'],
      },
    ]),
  ],
  openers: { shenxiang: { by: 'down', was: 'statue', stands: [58, -30], size: 180, behind: 1, front: true } },
  things: {
    xiushu: { what: 'icon:scroll', at: [-65, -190], size: 96 },
    biji: { what: 'icon:notebook', at: [58, 20], size: 80, behind: 'shenxiang' },
    shijian1: { what: 'icon:hourglass-not-done', at: [120, -526], size: 88, behind: [10, 11, 12, 13, 14] },
    shijian2: { what: 'icon:hourglass-not-done', at: [250, -526], size: 88, behind: [10, 11, 12, 13, 14] },
  },
  game: {
    scene1: group({
      yuan: picture(backdrop('ancientStreet')),
      nan: figure(father, { at: [-150, -430], scale: 1 }),
      qi: figure(
        person('woman', { wears: 'raggedDress', hair: 'bun', acts: { animation: { motion: 'idle', mood: 'sad' } } }),
        {
          at: [150, -430],
          scale: 1,
        },
      ),
    }),
    scene2: group(
      {
        fu: half('left', backdrop('palace')),
        san: figure(mistress, { at: [-105, FLOOR], scale: 0.68 }),
        fuqin: figure(father, { at: [-270, FLOOR], scale: 0.68 }),
        after_3: picture('chest', { stands: [-185, -455], size: 150, hidden }),
        before_10: group({
          yao: half('right', backdrop('cave')),
          lie: picture('crack', { at: [215, 190], size: 130 }),
          lou: picture('leak', { at: [225, 95], size: 70 }),
        }),
        after_10: half('right', backdrop('room'), { hidden }),
        qiang: area([200, 180], { at: [200, 220] }),
        before_11: group({ zaotai: picture(clayStove, { stands: [318, -50], size: 100 }) }),
        before_14: group({ kang: picture(brickBed, { stands: [185, -60], size: 150 }) }),
        after_14: picture('schoolDesk', { stands: [185, -60], size: 150, hidden }),
        mama: figure(mother, { at: [105, FLOOR], scale: 0.68 }),
        nver: figure(daughter, { at: [270, FLOOR], scale: 0.68 }),
        mama_box: group(
          {
            mama_box_desk: picture('schoolDesk', { stands: [187, -445], size: 250 }),
            mama_du: figure(reads('woman'), { at: [125, FLOOR + 30], scale: 0.68 }),
            nver_du: figure(reads('girl'), { at: [250, FLOOR + 30], scale: 0.68 }),
          },
          { hidden },
        ),
        xian: border,
        shelf,
        money: group(
          Object.fromEntries(
            Array.from({ length: 7 }, (_, i) => [
              `qian${i + 1}`,
              carried('ingot', { at: [(i - 3) * 100, -614], size: 84, reach: [92, 70] }),
            ]),
          ),
        ),
      },
      { hidden },
    ),
    scene3: group(
      {
        tang: picture(backdrop('palace')),
        fuqin2: figure(
          person('scholar', {
            wears: 'rags',
            hair: 'messy',
            slots: { huzi2: { look: 'moustache' } },
            acts: { animation: { motion: 'idle', mood: 'hungry' } },
          }),
          { at: [-215, -430], scale: 0.98 },
        ),
        mama2: figure(
          person('woman', {
            wears: 'palace',
            color: 'teal',
            hair: 'bun',
            acts: { animation: { motion: 'idle', mood: 'smug' } },
          }),
          { at: [260, -430], scale: 0.98 },
        ),
        nver2: figure(
          person('woman', {
            wears: 'emperor',
            color: 'red',
            hair: 'bun',
            slots: { mao: { look: 'officialHat' }, dao: { icon: 'crossed-swords', at: 'handRight', size: 110 } },
            acts: { animation: { motion: 'idle', mood: 'smug' } },
          }),
          { at: [60, -430], scale: 1.04 },
        ),
        zhanshu: carried('icon:scroll', { at: [-130, -200], size: 96 }),
      },
      { hidden },
    ),
  },
});
