// At night they all leave their books for a moment, each with a good excuse. The librarian locks up, and then reads where she belongs.

import { line, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import { type Actor, backdrop, group, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const [ACROSS, DOWN, TOP] = [244, 232, 146];
const open = drawing(
  () =>
    shape('0,20,0 110,8,0 220,20,0 220,196,0 110,186,0 0,196,0', '#a8442f') +
    shape('8,14,0 60,6 110,18,0 110,180,0 60,170 8,182,0', '#fffdf4') +
    shape('212,14,0 160,6 110,18,0 110,180,0 160,170 212,182,0', '#fff6e0') +
    line('110,18,0 110,180,0', '#d9bd92', 4) +
    repeat(2, i => rect(124, 140 + i * 12, 70, 3, '#e5d3b3')),
  () => ({ x: 0, y: 0, width: 220, height: 200 }),
);
const gone = drawing(
  () => rect(0, 0, 90, 100, '#efe3cb', 12) + shape('45,22 62,40 58,56 78,100,0 12,100,0 32,56 28,40', '#d9c8a8'),
  () => ({ x: 0, y: 0, width: 90, height: 100 }),
);

const hero = <const Id extends number>(
  id: Id,
  name: string,
  who: Actor,
  voice: VoiceName,
  story: string,
  lifted: string,
  says: string,
) => {
  const [x, y] = [(((id - 1) % 3) - 1) * ACROSS, TOP - Math.floor((id - 1) / 3) * DOWN];
  return {
    story,
    id,
    name,
    icon: portrait(who),
    at: [x - 52, y + 8] as const,
    size: 92,
    empty: gone,
    voice,
    head: [0, 56] as const,
    lifted,
    says,
    tip: `拖动${name}到“${story}”`,
  };
};
const HEROES = [
  hero(
    1,
    '武松',
    person('athlete', { hair: 'topknot', wears: 'robe', color: 'brown' }),
    'man',
    '喝十八碗，打只大猫',
    '我就出来醒个酒',
    '咦，谁把老虎放沙发上了',
  ),
  hero(
    2,
    '木兰',
    person('soldier', { hair: 'ponytail' }),
    'woman',
    '替爸上班，十二年',
    '年假，我请过假的',
    '十二年，一天班都没补',
  ),
  hero(
    3,
    '诸葛亮',
    person('scholar', { slots: { b: { look: 'moustache' } } }),
    'man',
    '借十万箭，没还',
    '天热，换把扇子',
    '箭？我都插花瓶里了',
  ),
  hero(
    4,
    '林黛玉',
    person('consort', { color: 'white', mood: 'sad' }),
    'woman',
    '给落花，办送别会',
    '纸巾用完了，出来拿一包',
    '谁又踩我的花瓣',
  ),
  hero(5, '鲁滨逊', person('beggar'), 'man', '一人一岛，没快递', '憋坏了，出来说句话', '星期五，今天星期几'),
  hero(
    6,
    '嫦娥',
    person('consort', { color: 'sky' }),
    'woman',
    '吃错药，飘上月亮',
    '上头太冷，下来吃口热的',
    '兔子又把药当饭捣了',
  ),
  hero(
    7,
    '堂吉诃德',
    person('oldMan', { slots: { h: { look: 'soldierHat' } } }),
    'oldMan',
    '打风车，打输了',
    '你们的吊扇，先瞪的我',
    '等我缓缓，明天再战',
  ),
  hero(
    8,
    '哪吒',
    person('boy', { hair: 'buns', wears: 'robe', color: 'red' }),
    'boy',
    '踩俩轮子，惹一家龙',
    '轮子没电了，借个插座',
    '我爸还举着塔等我呢',
  ),
  hero(9, '管理员', person('teacher'), 'woman', '管一屋书，从不下班', '我不用回，我上班呢', '奇怪，这页咋有我的椅子'),
] as const;

export default placing({
  id: 30665,
  name: '谁从书里跑了',
  title: '将全部的角色归位',
  levelType: '动脑',
  loses: { at: 3, back: 'mistake', seconds: 120, offer: '复活恢复全部错误次数' },
  view: { at: [0, 140], width: 740 },
  cardVoice: 'man',
  messageAt: [0, -428],
  teller: 'girl',
  bubbles: {},
  lines: {
    start: ['', '天快亮了，都回自己书里去'],
    late: ['', '天亮了，今天都得去上班'],
    win: ['', '妈，这本书里有个阿姨在锁门'],
  },
  vain: { else: ['', '书一合，又把他吐出来了'] },
  behind: {
    library: picture(backdrop('shop', 'night')),
    books: group(
      Object.fromEntries(
        HEROES.map(({ id, story, at: [x, y] }) => [
          `book${id}`,
          picture(
            open,
            { at: [x + 52, y - 8] },
            {
              story: words(
                story.replace('，', '\n'),
                { letters: 23, lineHeight: 31 },
                { at: [52, 22], size: [94, 124] },
              ),
            },
          ),
        ]),
      ),
    ),
  },
  cards: HEROES,
});
