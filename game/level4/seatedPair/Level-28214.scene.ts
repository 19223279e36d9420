// One of each two is a robot. Whoever passes the test for robots at once is one, because people need
// three tries. The guard, of whom one sees only the hands, needs more.

import { dot } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { ownSleeve, seatedPairScene } from './seatedPair.scene.ts';

/**
 * Shared by the guard's two hands and by the sleeve that a double tap opens for the beads. Both
 * must keep the same colour, because the sleeve to be opened is one of his own: a second shade
 * would give away the hiding place, or make it look like somebody else's arm.
 */
const BLUE = '#3d7be0';
/**
 * Becomes the slots of every robot by way of metal, so it has to be declared before it. It is an
 * ordinary slot on the head, and none of the three at the table wears it: an aerial shows only on
 * somebody unmasked, or on the three who stand there after a lost game.
 */
const antenna = { tianxian: { icon: 'satellite-antenna', at: 'head', size: 100, dy: -30 } } as const;
/**
 * What turns a person into a robot, whatever the clothes. It is spread last into the options of
 * person, so its skin, hair, mood and slots win over the same keys written before it. The slots
 * are replaced whole, not merged: a tie or a hat given before the spread would vanish, and slots
 * given after it would take away the aerial. The six robots, three unmasked and three after a
 * loss, all use it, so one change here reaches both places.
 */
const metal = { skin: 'blue', hair: 'none', mood: 'shocked', slots: antenna } as const;

/**
 * Held in both answers to the fourth test, so the cup itself tells nothing. Only the motion, the
 * mood and the words differ: the robot drinks and is happy, the human falls asleep. Change it for
 * one of them alone and the picture becomes a hint.
 */
const blood = { icon: 'draw:cup', color: 'red', size: 98 } as const;
/**
 * Two extras for one answer, the wet look and the umbrella. They are spread behind the motion, the
 * mood and the words, and the const keeps them a tuple of fixed length. Robot and human get the
 * same pair, so both are equally wet and only their words and moods differ.
 */
const rain = [{ look: 'wet' }, { icon: 'umbrella-with-rain-drops', size: 210 }] as const;

/** Held before a face, which it doesn't hide. */
const lens = { icon: 'draw:magnifier', at: 'face', size: 190, dx: 30, dy: 32, z: 96 } as const;
/** On a face. */
const light = {
  icon: drawing(
    () => dot(0, 0, 95, '#fff3a0', 'opacity=".35"') + dot(0, 0, 68, '#fffbe0', 'opacity=".45"'),
    () => ({ x: -95, y: -95, width: 190, height: 190 }),
  ),
  at: 'face',
  size: 190,
  z: 96,
} as const;

/** Three, and a half. */
const lights = collage(
  ['computer', 0, 0, 130],
  ...[-38, -13, 12, 37].map((x, i) => ['icon:vertical-traffic-light', x, 16, i === 3 ? 26 : 52] as const),
);

/** Which of them are bicycles? */
const TILES = [
  'bicycle',
  'wheel',
  'motor-scooter',
  'bicycle',
  'person-biking',
  'glasses',
  'ferris-wheel',
  'bicycle',
  'pretzel',
] as const;

/**
 * The ten tests match the ten robots of the title, and names tie the parts together. A test's
 * behind names an opener or a tool: the blood of test 4 needs the empty cup, kongbei, brought onto
 * jixue, the bottle in the room. Rename one and its lines in vain, its opener and its test must
 * follow. Only the rooster, prop_6, goes to the host. The nine tiles are laid out by index: tile 5
 * has column 2 and row 1, so it sits at 130, 40, while tu0, which the second voice also speaks
 * for, sits at -130, 150.
 */
export default seatedPairScene({
  sounds: { while_6: { sound: 'hen' } },
  id: 28214,
  name: '两人必有一假',
  title: '找出十个机器人',
  badlySeen: ['xiuzi'], // his arms reach in from below
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '机器人',
  voice: 'man',
  right: '检测到您很聪明，再见',
  wrong: '我是真人，我会拖延',
  host: { voice: 'man', called: '中间的我', talks: [0, -290] },
  hands: { sleeve: BLUE, opens: true },
  cast: [
    person('clerk', { color: 'blue' }),
    person('woman', { wears: 'suit', hair: 'bob', hairColor: 'black' }),
    person('clerk', { color: 'plum', hair: 'messy' }),
  ],
  unmasked: [
    person('clerk', { color: 'grey', ...metal }),
    person('woman', { wears: 'suit', color: 'grey', ...metal }),
    person('clerk', { color: 'grey', ...metal }),
  ],
  bubbles: { talk2: { at: [-150, 225], who: ['after_win4', 'tu0'], voice: 'woman', mood: 'bored' } },
  lines: {
    start: ['host', '每两个里，有一个是机器人'],
    start2: ['host', '验证题做得快的，都别放过'],
    lose: ['host', '真人都回家了，楼里真安静'],
    win: ['host', '十台全下班了，我也打个卡'],
    win2: ['talk2', '请选出所有自行车'],
    win3: ['host', '等下，这个轮子算不算'],
    win4: ['talk2', '机器人请离开'],
  },
  vain: {
    prop_6: ['host', '这鸡认生，得我自己抱'],
    kongbei: ['host', '杯子是空的，架子上有鸡血'],
    before_kongbei: { jixue: ['host', '瓶子沉，拿杯子来接'] },
  },
  goes: { jilong: { prop_6: [0, -230] } },
  openers: {
    jilong: { by: 'up', was: drawProp('birdcage', { inside: ['icon:rooster'] }), called: '鸡笼' },
    qianbao: { by: 'double', was: 'wallet', called: '钱包' },
    xiuzi: { by: 'double', ...ownSleeve(BLUE), called: '我的袖子', says: ['host', '我妈给的，保平安'] },
  },
  tools: {
    kongbei: { what: ['cup', '空杯子'], onto: 'jixue', where: '鸡血饮料' },
  },
  tests: [
    {
      id: 1,
      what: ['icon:magnet', '吸铁石'],
      says: ['host', '帮我拿一下，别紧张'],
      fake: ['pull', 'shy', '我怎么靠过来了，是缘分吧'],
      real: ['no', 'bored', '吸我干嘛，我身上没钱'],
      caught: '松手呀，我自己走不开',
    },
    {
      id: 2,
      by: 'tap',
      at: [-285, 215],
      size: 130,
      was: 'computer',
      now: lights,
      tips: '点击电脑',
      says: ['host', '图里有几个红绿灯'],
      fake: ['nod', 'happy', '三个，还有半个在格子边上'],
      real: ['angry', 'angry', '又错了？再来，第六次了'],
      caught: '答对了也要抓，没道理',
    },
    {
      id: 3,
      what: ['fan', '风扇'],
      says: ['host', '天热，吹会儿风扇'],
      inHand: true,
      whileSpeaking: true,
      fake: ['happy', 'love', '对着后背吹，我主板烫'],
      real: ['shout', 'joy', '啊啊啊，你听，声音会抖'],
      caught: '再吹一会，我还能算得更快',
    },
    {
      id: 4,
      what: [drawProp('cup', { color: 'red' }), '鸡血'],
      behind: 'kongbei',
      says: ['host', '喝了它，加班不困'],
      inHand: true,
      fake: ['drink', 'happy', '加满，九十五号', blood],
      real: ['sleep', 'sleepy', '没用，喝完更困', blood],
      caught: '怪不得跑起来咯咯响',
    },
    {
      id: 5,
      what: ['icon:umbrella-with-rain-drops', '破雨伞'],
      says: ['host', '下雨了，伞有点漏'],
      whileSpeaking: true,
      fake: ['holdUp', 'scared', '进水了，快把我埋米里', ...rain],
      real: ['holdUp', 'cold', '湿透了，正好请病假', ...rain],
      caught: '三天后再开机，谢谢',
    },
    {
      id: 6,
      what: ['icon:rooster', '公鸡'],
      behind: 'jilong',
      to: 'host',
      says: ['host', '别叫了，我值夜班'],
      fake: ['nod', 'neutral', '六点整，误差零秒'],
      real: ['coverEars', 'angry', '再睡五分钟，你也再睡五分钟'],
      caught: '它比我慢了两秒，我没说它',
    },
    {
      id: 7,
      what: ['icon:magnifying-glass-tilted-left', '放大镜'],
      says: ['host', '我看看，皮肤好不好'],
      inHand: true,
      whileSpeaking: lens,
      fake: ['still', 'neutral', '脚底下有保修期，你看看'],
      real: ['coverEyes', 'shy', '别照，毛孔会跑出来'],
      caught: '过保了呀，那我轻点走',
    },
    {
      id: 8,
      what: ['icon:flashlight', '手电筒'],
      says: ['host', '看灯，别眨眼'],
      inHand: true,
      whileSpeaking: light,
      fake: ['still', 'joy', '太阳能，再照十分钟就满了'],
      real: ['cry', 'dizzy', '瞎了瞎了，算不算工伤'],
      caught: '才充到百分之八',
    },
    {
      id: 9,
      what: ['icon:identification-card', '工作证'],
      behind: 'qianbao',
      says: ['host', '这照片，是你们谁'],
      fake: ['think', 'neutral', '相似度百分之百，是我'],
      real: ['no', 'shocked', '不是我，我哪有这么丑'],
      caught: '原来丑的才是本人',
    },
    {
      id: 10,
      what: ['icon:prayer-beads', '手串'],
      behind: 'xiuzi',
      says: ['host', '祖传的，你们摸摸'],
      at: [-72, -585],
      inHand: true,
      whileSpeaking: true,
      fake: ['think', 'smug', '一零八颗，第七颗缺个角'],
      real: ['pray', 'worried', '保佑我，明天别开会'],
      caught: '第九颗也有点歪',
    },
  ],
  room: {
    place: picture(backdrop('office')),
    shelf: picture('wallShelf', { at: [-285, 140], size: 160 }),
    shelf2: picture('wallShelf', { at: [290, 140], size: 130 }),
    jixue: picture(
      drawProp('bottle', { color: 'red' }),
      { stands: [290, 150], size: 66 },
      { label: picture('icon:rooster', { at: [0, -22], size: 36 }) },
    ),
  },
  game: {
    after_win2: group(
      {
        ping: picture('computer', { at: [0, -40], size: 640 }),
        ...Object.fromEntries(
          TILES.map((what, i) => [
            `tu${i}`,
            picture(`icon:${what}`, { at: [((i % 3) - 1) * 130, 150 - Math.floor(i / 3) * 110], size: 96 }),
          ]),
        ),
      },
      { hidden: true },
    ),
    after_win4: picture('icon:cross-mark', { at: [0, 40], size: 330, hidden: true }),
    after_lose: group(
      {
        ren1: figure(person('clerk', { color: 'grey', ...metal }), { at: [-230, -300], scale: 0.86 }),
        ren2: figure(person('woman', { wears: 'suit', color: 'grey', ...metal }), { at: [0, -300], scale: 0.86 }),
        ren3: figure(person('clerk', { color: 'grey', ...metal }), { at: [230, -300], scale: 0.86 }),
      },
      { hidden: true },
    ),
  },
});
