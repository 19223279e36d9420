// A party where everybody has come as a ghost, and nine need no costume. They are
// asked to step out, and the prize for the best ghost goes to somebody in a sheet.

import { dot, line, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, cover, figure, group, picture } from '../../../workshop/kit/index.ts';
import { seatedPairScene } from './seatedPair.scene.ts';

/** In a block of ice, and as low as it can be. */
const frozen = drawing(
  () =>
    rect(-15, -112, 30, 104, '#ffffff', 15, 'stroke="#7f93b9" stroke-width="6"') +
    line('-4,-92 6,-92', '#7f93b9', 4) +
    line('-4,-72 6,-72', '#7f93b9', 4) +
    line('-4,-52 6,-52', '#7f93b9', 4) +
    dot(0, -8, 22, '#f23d55') +
    rect(-48, -126, 96, 150, '#8fdcff', 12, 'opacity=".7"') +
    line('-34,-70 -34,-108 -12,-108', '#ffffff', 7),
);

/**
 * Nine tests for the nine who came without a costume, then two traps. Tests 10 and 11 have no
 * caught line, and there both kinds of ghost move and feel alike, so they can't tell anybody
 * apart. The drawer holds a useful thing and a trap: the eye of test 3 and the phone of test 10
 * both name chouti, so one pull down uncovers the two. Long nails are repeated in first, fake and
 * real of test 9, so that they stay on from the first look to the answer. After a win the sheet
 * with the trophy comes before the ghost who lost to it.
 */
export default seatedPairScene({
  id: 29593,
  name: '找出其中的诡',
  title: '找出其中的诡',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '真诡',
  voice: 'woman',
  them: '两个女人',
  right: '你是怎么发现我的',
  wrong: '不是的，我不是诡',
  host: {
    who: person('man', {
      wears: 'suit',
      color: 'orange',
      slots: { hat: { look: 'partyHat' }, mai: { icon: 'microphone', at: 'handLeft', size: 70 } },
      acts: { at_win: { motion: 'happy', mood: 'joy' }, at_win2: { motion: 'point', mood: 'joy' } },
    }),
    voice: 'man',
    scale: 0.76,
  },
  cast: [person('ghost'), person('ghost', { hair: 'bob' }), person('ghost', { hair: 'twinTails' })],
  bubbles: { talk2: { at: [-170, 152], who: 'after_win3' } },
  lines: {
    start: ['host', '化装舞会，大家都扮女鬼'],
    start2: ['host', '有九位没化装，直接来的'],
    lose: ['host', '灯灭了，谁牵着我的手'],
    win: ['host', '真的都请出来了，开始颁奖'],
    win2: ['host', '最像诡的，是这位床单'],
    win3: ['talk2', '我当了三百年，输给一条床单'],
    warn_prop_10: ['host', '手机别给，一自拍就没完'],
    warn_prop_11: ['host', '喇叭花放着，颁奖再吹'],
  },
  openers: { chouti: { by: 'down', was: 'nightstand', now: drawProp('nightstand', { open: 1 }), called: '抽屉' } },
  tests: [
    {
      id: 1,
      what: ['rice', '米饭'],
      says: ['host', '先垫垫肚子'],
      first: ['eat', 'neutral'],
      fake: [
        'nod',
        'happy',
        '我吃冒出来的那个热气',
        { icon: collage(['rice', 0, 0, 98], ['steam', 0, 70, 70]), size: 98 },
      ],
      real: ['no', 'worried', '给根吸管，口红刚画好', { look: 'lipstick' }],
      caught: '热气管饱，就是容易飘',
    },
    {
      id: 2,
      what: ['icon:thermometer', '温度计'],
      says: ['host', '量个体温再跳舞'],
      fake: ['give', 'shy', '它结冰了，不好意思', { icon: frozen, size: 120 }],
      real: ['shake', 'dizzy', '这身不透气，快四十了'],
      caught: '夏天来我这坐，省电',
    },
    {
      id: 3,
      what: ['icon:eye', '美瞳'],
      behind: 'chouti',
      says: ['host', '美瞳，谁要换'],
      fake: ['no', 'happy', '不用，我的能自己拿下来'],
      real: ['crawl', 'worried', '掉地上了，都别动，八十一对', { icon: 'eye', size: 50, dx: 46 }],
      caught: '你拿反了，那是左眼',
    },
    {
      id: 4,
      what: ['icon:mirror', '镜子'],
      says: ['host', '照照镜子，补个妆'],
      fake: ['wave', 'worried', '喂，里面怎么没开灯'],
      real: ['scared', 'scared', '妈耶，哦，是我', { icon: 'mirror', size: 98 }],
      caught: '有人的时候，它还挺亮',
    },
    {
      id: 5,
      what: ['icon:garlic', '大蒜'],
      says: ['host', '点心来了，蒜味的'],
      fake: ['think', 'bored', '那是隔壁部门怕的，不归我'],
      real: ['pinchNose', 'disgusted', '拿走，一会还要跟人跳舞', { icon: 'garlic', at: 'handLeft', size: 80 }],
      caught: '我们部门怕加班',
    },
    {
      id: 6,
      what: ['icon:toothbrush', '牙刷'],
      says: ['host', '牙刷刷，要合影了'],
      first: ['wipe', 'neutral'],
      fake: ['give', 'happy', '牙给你，你帮我刷吧', { icon: 'tooth', size: 80 }],
      real: ['no', 'angry', '黑牙是画的，五十块一颗', { look: 'missingTeeth' }],
      caught: '刷完放回去，按大小个排',
    },
    {
      id: 7,
      what: ['ingot', '纸元宝'],
      says: ['host', '这是今晚的奖金'],
      fake: ['clap', 'joy', '发工资了？谢谢老板'],
      real: ['throw', 'bored', '道具，买不了奶茶'],
      caught: '年终奖什么时候烧',
    },
    {
      id: 8,
      part: 'head',
      by: 'up',
      tips: '上滑一个女人的头发',
      says: ['host', '头发撩起来看看'],
      fake: ['no', 'worried', '别撩，后面那张脸还没醒'],
      real: ['push', 'scared', '别拽，假发是租的'],
      caught: '它醒了，问你是谁',
    },
    {
      id: 9,
      part: 'hands',
      by: 'up',
      tips: '上滑一个女人的手',
      says: ['host', '这指甲，挺长呀'],
      first: ['still', 'neutral', '', { look: 'longNails', color: 'red' }],
      fake: ['haunt', 'shy', '方便，开门不用带钥匙', { look: 'longNails', color: 'red' }],
      real: ['no', 'worried', '贴的，一片五十，轻点', { look: 'longNails', color: 'red' }],
      caught: '就是挖鼻子得小心',
    },
    {
      id: 10,
      what: ['icon:mobile-phone', '手机'],
      behind: 'chouti',
      trap: '你已游戏失败，手机不能拖给女人',
      says: ['host', '完了，手机一给，都不演了'],
      fake: ['phone', 'joy', '自拍一张，先别叫我'],
      real: ['phone', 'joy', '自拍一张，糊了再拍'],
    },
    {
      id: 11,
      what: ['morningGlory', '喇叭花'],
      trap: '你已游戏失败，喇叭花不能拖给女人',
      says: ['host', '哎，我拿什么颁奖'],
      fake: ['give', 'love', '好看，戴我左边头上'],
      real: ['give', 'love', '好看，戴我右边头上'],
    },
  ],
  room: { place: picture(backdrop('hauntedHouse', 'night')) },
  game: {
    after_lose: group(
      {
        hei: cover({ opacity: 150 }),
        shui: figure(person('ghost', { mood: 'love', acts: { animation: 'give' } }), { at: [-130, -270], scale: 0.82 }),
      },
      { hidden: true },
    ),
    after_win2: picture(collage(['icon:ghost', 0, 0, 330], ['icon:trophy', -110, -60, 120]), {
      at: [200, -120],
      hidden: true,
    }),
    after_win3: figure(person('ghost', { acts: { animation: { motion: 'cry', mood: 'cry' } } }), {
      at: [-190, -300],
      scale: 0.86,
      hidden: true,
    }),
  },
});
