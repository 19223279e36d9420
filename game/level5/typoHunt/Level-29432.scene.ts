// A poet far from home writes down what everybody knows by heart, and what can be eaten is a slip, but not where the poem itself
// is about food. The last slip is in no poem: there are five. His father cooks behind the wall, and by then he has eaten half of
// the paper.

import { path, rect, repeat } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

/** What he has left of it. */
const bitten = drawing(() =>
  path(
    'M-30 40H30V-2A11 11 0 0 0 12 -12A13 13 0 0 0 -11 -22A12 12 0 0 0 -30 -12Z',
    '#fffdf4',
    'stroke="#b7a9c9" stroke-width="3"',
  ),
);

const wall = drawing(
  () =>
    rect(0, 0, 330, 380, '#a79a94', 4) +
    repeat(8, row =>
      repeat(4, i =>
        rect(8 + i * 80 - (row % 2 && i ? 30 : 0), 30 + row * 44, row % 2 && !i ? 42 : 72, 36, '#c4b7ae', 4),
      ),
    ) +
    rect(-12, -14, 354, 34, '#4f5a66', 8),
);

const ending = {
  place: picture(backdrop('ancientStreet', 'night')),
  one: figure(
    person('scholar', {
      mood: 'hungry',
      slots: { poem: { icon: bitten, at: 'handRight', size: 70 } },
      acts: { animation: 'eat' },
    }),
    { at: [-170, -480] },
  ),
  two: figure(person('oldMan', { wears: 'scholar', color: 'plum', mood: 'happy' }), { at: [190, -330] }),
  wall: picture(wall, { at: [215, -300] }),
  dish: picture('roastChicken', { stands: [110, -114], size: 120 }),
  smell: picture('steam', { stands: [110, -30], size: 60 }),
};

export default typoHuntScene({
  id: 29432,
  name: '这诗闻着真香',
  title: '改好想家的诗',
  levelType: '找茬',
  view: { at: [0, -110], width: 700, of: ending },
  text: [
    '思乡诗【四→五】首',
    '床前明月光，疑【似→是】地上霜。',
    '举头望明月，低头【撕→思】故【香→乡】。',
    '白日依山尽，黄河入海流。',
    '【芋→欲】穷千里目，更【尝→上】一层楼。',
    '竹外桃花三两【只→枝】，',
    '春江水暖鸭先知。',
    '蒌蒿满地芦芽短，',
    '正是河豚【已→欲】上时。',
    '鹅鹅【饿→鹅】，曲项向天歌。',
    '白毛浮绿水，红掌拨清波。',
    '锄禾日当午，汗滴禾下土。',
    '谁知《中~盘》《盘~中》【馋→餐】，粒粒皆辛苦。',
  ],
  says: [
    '五首，饿得我都数不清了',
    '疑是霜，我舔了，不甜',
    '低头思，纸可不能撕',
    '故乡，闻着怎么这么香',
    '欲穷，芋头是隔壁飘来的',
    '更上，楼我尝过，硌牙',
    '三两枝，花又不是鸡',
    '欲上，就是还没上菜',
    '三只鹅，我可没盯着看',
    '盘中餐，光馋有啥用',
  ],
  turnCounts: 1,
  wrong: ['这个字没错，我真是想家', '别点了，眼泪都滴碗里了', '不改了，我闻着味找饭去'],
  bubbles: {
    talkEnd: { at: [150, 60], who: 'two', tail: 'right' },
    talkPoet: { at: [-150, 60], who: 'one' },
  },
  lines: {
    start: ['', '离家三天，写几首诗想想家'],
    odd: ['', '字都对了，还有一句念着拧巴'],
    inOrder: ['', '盘中，盘子倒是洗好了'],
    end: ['talkEnd', '想家就回来，就隔一堵墙'],
    end2: ['talkPoet', '不急，鹅先递过来'],
  },
  messageAt: [-60, -606],
  element: {
    bowl: picture('bowl', { at: [268, -606], size: 120 }),
  },
  endPage: ending,
  game: { place: picture(backdrop('ancientStreet', 'night')) },
});
