// Nobody leaves the palace without a reason, and the guard at the gate wants to be convinced. The eighth consort has a beard: the emperor wants out, too.

import { person } from '../../../art/index.ts';
import { backdrop, picture } from '../../../workshop/kit/index.ts';
import { guestsScene } from './guests.scene.ts';

const inHand = (icon: string, size = 110) => ({ icon, at: 'handRight', size }) as const;

export default guestsScene({
  id: 30068,
  name: '妃子出宫靠演技',
  title: '帮八位妃子混出宫',
  loses: { at: 1, back: 'mistake', seconds: 180 },
  levelType: '搞笑',
  place: picture(backdrop('palace')),
  host: person('official', {
    wears: 'soldier',
    mood: 'angry',
    slots: { sword: { icon: 'draw:sword', at: 'handRight', size: 190 } },
    acts: {
      while: { motion: 'nod', mood: 'shocked' },
      at_win: { motion: 'lookAround', mood: 'bored' },
      at_win2: { motion: 'run', mood: 'joy' },
    },
  }),
  voices: { host: 'man', guests: 'woman' },
  guests: [
    {
      who: person('consort', { color: 'pink', mood: 'sick' }),
      asks: '我肚子疼，得出宫看大夫',
      gets: ['icon:hot-pepper', '辣椒'],
      tips: '说肚子疼的，拖动辣椒给她',
      says: '你看这汗，演得出来吗',
      act: { motion: 'shake', mood: 'cry' },
      has: inHand('hot-pepper'),
    },
    {
      who: person('consort', { color: 'teal', mood: 'worried' }),
      asks: '我娘喊我回家吃饭，真的',
      gets: ['icon:love-letter', '家书'],
      tips: '要回家吃饭的，拖动家书给她',
      says: '你念念，红烧肉三个字写得多大',
      act: { motion: 'happy', mood: 'joy' },
      has: inHand('love-letter'),
    },
    {
      who: person('consort', { color: 'purple', mood: 'smug' }),
      asks: '咱家是新来的公公，出去办事',
      gets: ['icon:name-badge', '腰牌'],
      tips: '装公公的，拖动腰牌给她',
      says: '腰牌在此，嗓子感冒了',
      act: { motion: 'handsOnHips', mood: 'smug' },
      has: { look: 'officialHat' },
    },
    {
      who: person('consort', { color: 'green', mood: 'neutral' }),
      asks: '皇上想吃烤鸭，派我去买',
      gets: ['roastChicken', '半只烤鸭'],
      tips: '去买烤鸭的，拖动半只烤鸭给她',
      says: '这是昨天剩的，皇上说不够',
      act: { motion: 'eat', mood: 'joy' },
      has: inHand('draw:roastChicken', 140),
    },
    {
      who: person('consort', { color: 'orange', mood: 'bored' }),
      asks: '我就出去倒个垃圾',
      gets: ['rubbishBag', '垃圾'],
      tips: '倒垃圾的，拖动垃圾给她',
      says: '攒了三年的，你要不要闻闻',
      act: { motion: 'walk', mood: 'disgusted' },
      has: inHand('draw:rubbishBag', 150),
    },
    {
      who: person('consort', { color: 'sky', mood: 'shocked' }),
      asks: '我的风筝，飞出宫墙了',
      gets: ['icon:kite', '风筝'],
      tips: '丢了风筝的，拖动风筝给她',
      says: '线还在我手里，它在前面带路',
      act: { motion: 'run', mood: 'joy' },
      has: { icon: 'kite', at: 'handLeft', size: 190, dy: -60 },
    },
    {
      who: person('consort', { color: 'yellow', mood: 'sleepy' }),
      asks: '我没要出宫，我在梦游',
      gets: ['pillow', '枕头'],
      tips: '装梦游的，拖动枕头给她',
      says: '呼，呼，往左拐，呼',
      act: { motion: 'sneak', mood: 'asleep' },
      has: inHand('draw:pillow', 130),
    },
    {
      who: person('emperor', {
        wears: 'palace',
        color: 'red',
        mood: 'shy',
        slots: { beard: { look: 'beard' } },
        acts: { while_8: { motion: 'wave', mood: 'shy', hides: ['beard'] } },
      }),
      asks: '本宫，咳，人家也想出去玩',
      gets: ['shaver', '剃刀'],
      tips: '长胡子的，拖动剃刀给他',
      says: '刮干净了，这下谁认得出朕',
      act: { motion: 'wave', mood: 'shy', hides: ['beard'] },
    },
  ],
  trap: {
    gets: ['icon:key', '宫门钥匙'],
    says: '钥匙，捡，捡来的',
    errorTips: '您已游戏失败，不能拖动宫门钥匙给妃子',
  },
  lines: {
    start: ['host', '没有正经理由，谁也别想出宫'],
    late: ['host', '时辰到，关宫门'],
    lose: ['host', '都给我回去，一个也别想走'],
    win: ['host', '都走了，我在这给谁看门'],
    win2: ['host', '等等我，我也肚子疼'],
  },
  vain: { guest: '这个跟我的理由对不上', host: '贿赂我？换个贵点的' },
});
