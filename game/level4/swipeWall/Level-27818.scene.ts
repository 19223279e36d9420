// She comes to mend the internet of a village, and they are too hospitable to let her go before the last episode. She gets
// away in the end, and her mother has no internet either.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, seatIn } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

/**
 * Used in shorthand by the wire in the villager's hand and by `page_lost`, so the name is also the
 * option key. Both share a place with something that is seen first: the antenna in the same hand,
 * and the living room.
 */
const hidden = true;
/**
 * One spot for the whole car on the start page. Both halves stand on it and both seats are worked
 * out from it, hers 150 further left at -150, -520. Move the car here and the people move along.
 */
const CAR = [0, -520] as const;
/**
 * Shared by the woman in the car and the one on foot, who are two separate persons in the code. A
 * change made to just one of them would show as soon as she gets out.
 */
const LOOKS = { hair: 'bob', hairColor: 'black', wears: 'casual', color: 'sky' } as const;
/**
 * She goes to `figure` and to `seatIn` alike, so the seat is found for the very person drawn. The
 * 1.5 has to equal the scale of the car halves, and she has to be listed between back and front,
 * so that the front covers her.
 */
const rider = person('woman', { ...LOOKS, pose: 'desk', acts: { at_start_2: { motion: 'still', mood: 'happy' } } });
/**
 * He drives twice: at scale 1.5 on the start page and at 1.1 in the group `che`. In there the car
 * and his seat start from 0, 0, so the single `there_2` entry in `goes` drives the car away with
 * him in it.
 */
const driver = person('man', { wears: 'casual', color: 'brown', pose: 'desk', mood: 'smug' });
/**
 * One person for four figures: the preview, the village, and the two endings `jiesuan_nv` and
 * `cun_nv`, which are also listed under `copies`. That is why acts for winning and for losing
 * stand side by side here; a new act reaches all four wherever its moment occurs.
 */
const girl = person('woman', {
  ...LOOKS,
  shoes: 'sneakers',
  slots: { bao: { icon: 'backpack', at: 'behind', size: 210 } },
  acts: {
    at_there: { motion: 'still', mood: 'happy' },
    at_there_3: { motion: 'still', mood: 'bored' },
    at_over: { motion: 'run', mood: 'joy' },
    at_won: { motion: 'hug', mood: 'joy' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'still', mood: 'bored' },
    at_lost_2: { motion: 'talk', mood: 'bored' },
  },
});
/**
 * Antenna and wire take turns in his left hand, so the wire starts hidden and both keys name the
 * same moment, `next_3`, when he says that he is back with it. His acts follow his way in `goes`:
 * off to x -640 at `hint_2`, back at `next_3` to exactly where he began, 315, -430, and off again
 * at `4_0`.
 */
const villager = person('farmer', {
  slots: {
    before_next_3: { icon: 'satellite-antenna', at: 'handLeft', size: 110 },
    after_next_3: { icon: 'draw:wire', at: 'handLeft', size: 120, hidden },
  },
  acts: {
    at_there: { motion: 'wave', mood: 'joy' },
    at_there_3: { motion: 'pray', mood: 'worried' },
    at_next_1: { motion: 'run', mood: 'happy' },
    at_next_3: { motion: 'lookAround', mood: 'shocked' },
    at_4_0: { motion: 'run', mood: 'shocked' },
    at_over: { motion: 'cry', mood: 'cry' },
    at_lost: { motion: 'wave', mood: 'joy' },
    at_lost_2: { motion: 'thumbsUp', mood: 'joy' },
  },
});
/**
 * He waits at x 640 until `next_4` brings him to 240, just as he calls after her. His crouch
 * belongs to the fifth step, where the line for the hotspot says that he squats down to watch.
 */
const neighbour = person('oldMan', {
  slots: { shi: { icon: 'television', at: 'chest', size: 170, dy: 60, z: 95 } },
  acts: { at_5_0: { pose: 'crouch', motion: 'still', mood: 'love' }, at_over: { motion: 'cry', mood: 'cry' } },
});
/**
 * She comes in at `hint_3` with the chicken the third question speaks of, and stops at x 285. The
 * returning villager needs nearly the same place, 315, so `next_3` sends her back to 640 in the
 * same entry that brings him.
 */
const hostess = person('oldWoman', {
  mood: 'happy',
  slots: { before_3_2: { icon: 'draw:roastChicken', at: 'chest', size: 130, dy: 50, z: 95 } },
});
/**
 * Called once for each hand by the takeaway choice. The next step names that choice in `hides`, so
 * its label has to stay the same in both places.
 */
const drumstick = (at: 'handLeft' | 'handRight') => ({ icon: 'poultry-leg', at, size: 80 }) as const;
/**
 * Her `at_won` hug has the same key as the girl's, so the two hug at the same moment. She has no
 * act for losing, as `page_lost` puts the evening village in place of her home.
 */
const mother = person('mother', {
  acts: { at_won: { motion: 'hug', mood: 'joy' }, at_won_2: { motion: 'point', mood: 'happy' } },
});

/**
 * The order of the steps carries the story. The answer to the first sends the villager off for a
 * wire, the second asks where to go while he is away, and the third warns that he is nearly back.
 * Keys such as `hint_3`, `next_4` and `4_0` count the steps from one, so inserting or moving a
 * step means renumbering them in `goes` and in the acts above. A choice is a label, a picture, the
 * line it gets and, where something is to be seen on her, what she then wears or holds.
 */
export default dressUpScene({
  id: 27818,
  name: '逃出大山',
  title: '从没网的村里逃出去',
  levelType: '搞笑',
  copies: ['jiesuan_nv', 'cun_nv'],
  view: {
    at: [60, -165],
    width: 700,
    of: {
      village0: picture(backdrop('village')),
      nan0: figure(villager, { at: [250, -520], scale: 0.9 }),
      nv0: figure(girl, { at: [-20, -540] }),
    },
  },
  sounds: { once_start_2: { sound: 'car' }, once_there: { sound: 'car' }, once_there_2: { sound: 'car' } },
  bubbles: {
    nv_talk: { at: [0, 0] },
    nan_talk: { at: [265, -45], who: ['nan2', 'nan'], tail: 'right' },
    lu_talk: { at: [265, -90], tail: 'right', who: 'luren' },
    che_talk: { at: [215, -180], tail: 'right', voice: 'man', who: '' },
    che_talk2: { at: [-260, -180], voice: 'woman', who: '' },
    nv_talk2: { at: [-170, 0], who: ['cun_nv', 'jiesuan_nv'] },
    ma_talk: { at: [200, 0], tail: 'right', mood: 'happy' },
  },
  speaks: 'nv_talk',
  puffs: 'whenTaken',
  caption: '我要逃出去……',
  pages: {
    start: {
      lu: picture(backdrop('forest')),
      che1: picture(drawProp('car', { part: 'back' }), { stands: CAR, scale: 1.5 }),
      che_nv: figure(rider, seatIn('car', [CAR[0] - 150, CAR[1]], rider, 1.5)),
      che_nan: figure(driver, seatIn('car', CAR, driver, 1.5)),
      che2: picture(drawProp('car', { part: 'front' }), { stands: CAR, scale: 1.5 }),
    },
  },
  goes: {
    there_2: { che: [800, -600] },
    hint_2: { nan: [-640, -490] },
    hint_3: { da: [285, -490] },
    next_3: { nan: [315, -430], da: [640, -490] },
    '4_0': { nan: [-640, -490] },
    next_4: { luren: [240, -510] },
  },
  lines: {
    start: ['che_talk2', '听说村里没网，我来修'],
    start_2: ['che_talk', '快上山，全村三个月没追剧了'],
    there: ['nan_talk', '到了，先吃饭，再修网'],
    there_2: ['nv_talk', '修完我就走，赶末班车'],
    there_3: ['nan_talk', '急啥，住下，剧有八十集'],
    over: ['lu_talk', '别走呀，还差一集大结局'],
    won: ['nv_talk2', '妈，他们太热情，我跑回来的'],
    won_2: ['ma_talk', '回来正好，咱家的网也坏了'],
    lost: ['nan_talk', '跑啥，下个月还有第二季'],
    lost_2: ['nv_talk2', '行吧，密码是八个八'],
  },
  steps: [
    {
      asks: '修好了他也不让走，非要留我追剧',
      left: [
        '修网',
        'router',
        '修好了，八台电视又缺根线',
        { icon: 'television', at: 'chest', size: 130, dy: 60, z: 95 },
      ],
      right: ['说缺根线', 'wire', '差一根线，差得远着呢'],
      next: [['nan_talk', '我去镇上买根线，你等着']],
      answer: 'right',
    },
    {
      asks: '他走了，哪头有人，哪头才有电',
      left: ['顺着电线', 'icon:electric-plug', '电线总得通到有人的地方'],
      right: [
        '钻玉米地',
        'icon:ear-of-corn',
        '钻了一圈，又回到他家院里',
        { icon: 'ear-of-corn', at: 'head', size: 90, dy: -30 },
      ],
      answer: 'left',
    },
    {
      asks: '大娘端来一只鸡，买线的快回来了',
      left: ['吃完再走', 'roastChicken', '吃撑了，走一步响一声', { look: 'puffyCheeks' }],
      right: [
        '打包带走',
        'icon:takeout-box',
        '一手一个鸡腿，跑得更快',
        [drumstick('handLeft'), drumstick('handRight')],
      ],
      next: [['nan_talk', '线买回来了，你往哪去']],
      answer: 'right',
    },
    {
      asks: '他搬两台电视堵着，中间咋透风',
      hides: ['打包带走'],
      left: ['左边电视', 'television', '正演到大结局，走不动了', { look: 'tears' }],
      right: ['右边电视', 'television', '全是广告，我看睡着了', { look: 'eyeBags' }],
      third: ['后门', 'door', '他往前门追去了，没看见后门'],
      next: [['lu_talk', '大妹子等等，我家也没网']],
      opening: 'away',
      answer: 'third',
    },
    {
      asks: '又来一个，左边的手机好像还有救',
      left: ['没信号', 'icon:mobile-phone-off', '举了半天，胳膊有信号了'],
      right: ['讲道理', 'icon:speech-balloon', '讲完了，他问那网啥时候好'],
      third: ['开热点', 'icon:wireless', '他蹲下看剧，不追我了'],
      opening: 'double',
      answer: 'third',
    },
    {
      asks: '村口有车，坐哪个',
      left: ['拖拉机', 'icon:tractor', '突突了半天，还在村口'],
      right: ['末班车', 'bus', '上车第一件事，找充电口'],
      answer: 'right',
    },
  ],
  s1: {
    village: picture(backdrop('village')),
    da: figure(hostess, { at: [640, -490], scale: 0.82 }),
    nan: figure(villager, { at: [315, -430], scale: 0.8 }),
    luren: figure(neighbour, { at: [640, -490], scale: 0.82 }),
    nv: figure(girl, { at: [-20, -540] }),
    che: group(
      {
        che3: picture(drawProp('car', { part: 'back' }), { stands: [0, 0], scale: 1.1 }),
        che_nan2: figure(driver, seatIn('car', [0, 0], driver, 1.1)),
        che4: picture(drawProp('car', { part: 'front' }), { stands: [0, 0], scale: 1.1 }),
      },
      { at: [-20, -600] },
    ),
  },
  s2: {
    home: picture(backdrop('livingRoom')),
    gui: picture('nightstand', { stands: [25, -330], size: 170 }),
    luyou: picture('router', { stands: [25, -165], size: 130 }),
    huai: picture('icon:cross-mark', { at: [25, -110], size: 50 }),
    ma: figure(mother, { at: [180, -540], scale: 0.98 }),
    jiesuan_nv: figure(girl, { at: [-130, -540] }),
    page_lost: group(
      {
        village2: picture(backdrop('village', 'evening')),
        nan2: figure(villager, { at: [230, -540], scale: 0.95 }),
        cun_nv: figure(girl, { at: [-150, -540] }),
      },
      { hidden },
    ),
  },
});
