// Everybody who comes home to the village for the New Year is somebody important in
// the city. Grandma at the gate has nothing to boast of: she only owns the street.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { seatedPairScene } from './seatedPair.scene.ts';

/** Seen through the door. */
const road = drawing(
  () => rect(-90, -36, 180, 72, '#8d8798') + rect(-90, -36, 180, 6, '#d8d3e0'),
  () => ({ x: -90, y: -36, width: 180, height: 72 }),
);
/**
 * The inner rectangle starts 10 further in on each side and is 20 smaller both ways, 180 by 40 in
 * 200 by 60, which leaves an even border of 10. The second function gives the bounds and repeats
 * the outer rectangle, from -100 to 100 and -30 to 30. Resize the mat and both have to change.
 * picture gets no size for it.
 */
const doormat = drawing(
  () => rect(-100, -30, 200, 60, '#b4574b', 8) + rect(-90, -20, 180, 40, '#cf7a63', 6),
  () => ({ x: -100, y: -30, width: 200, height: 60 }),
);
/**
 * Sunglasses for the three clerks of the cast. The clerk in after_win2 wears the navy of the first
 * one but is not given this, so he asks about the keys with his eyes showing. As it fills slots, a
 * clerk with slots of his own after the spread would lose the glasses.
 */
const sun = { slots: { jing: { look: 'sunglasses' } } } as const;

/** His mother on the phone, with what there is for supper. */
const calling = (x: number) =>
  collage([portrait(person('mother', { mood: 'happy' })), x, 0, 78], ['icon:dumpling', -x, 0, 62]);

/**
 * Tests 2 and 6 have no prop: the swipe goes to a person's legs or body, and the real answer
 * changes shoes or clothes. In test 5 the door opens on while_5, with road, car and scooter.
 * after_done_5 repeats the road at the same [-296, -176], so the street stays behind the open door
 * when the vehicles leave. The keys are turned by -50, not at all and by 50, which fans them out.
 * They start hidden, and at_win2 and at_win3 both list all three, so that they are in view for the
 * question and still there for the answer.
 */
export default seatedPairScene({
  id: 29826,
  name: '回村装大款',
  title: '找出九个装大款的',
  levelType: '真假',
  view: { at: [0, 10], width: 660 },
  pick: '装的',
  voice: 'man',
  right: '你是怎么发现我的',
  wrong: '我真的没有装呀',
  host: {
    who: person('oldWoman', {
      color: 'red',
      slots: {
        yao: { icon: 'key', size: 90, turn: -50, hidden: true },
        yao2: { icon: 'key', size: 90, hidden: true },
        yao3: { icon: 'key', size: 90, turn: 50, hidden: true },
      },
      acts: {
        at_win: 'wave',
        at_win2: { motion: 'still', mood: 'shy', shows: ['yao', 'yao2', 'yao3'] },
        at_win3: { motion: 'wave', mood: 'smug', shows: ['yao', 'yao2', 'yao3'] },
      },
    }),
    voice: 'oldWoman',
    called: '奶奶',
    scale: 0.82,
  },
  cast: [
    person('clerk', { color: 'navy', ...sun }),
    person('clerk', { color: 'wine', hair: 'slick', ...sun }),
    person('clerk', { color: 'teal', hair: 'messy', ...sun }),
  ],
  bubbles: { talk2: { at: [170, 152], who: 'after_win2', tail: 'right' } },
  lines: {
    start: ['host', '过年了，全村都说自己发财了，帮我把装的挑出来', 5.5],
    start2: ['host', '进门这关，先过我'],
    lose: ['host', '满村都是总裁，没人喂猪了'],
    win: ['host', '别吹了，都回家吃饭'],
    win2: ['talk2', '奶奶，您手里咋这么多钥匙'],
    win3: ['host', '哦，街上那一排，都是我的'],
    warn_prop_10: ['host', '红包收好，那是给孩子的'],
  },
  openers: { chouti: { by: 'down', was: 'nightstand', now: drawProp('nightstand', { open: 1 }), called: '抽屉' } },
  tests: [
    {
      id: 1,
      what: ['cup', '井水'],
      says: ['host', '先喝口井水'],
      first: ['drink', 'neutral'],
      fake: ['no', 'smug', '我在城里，只喝进口的'],
      real: ['laugh', 'joy', '就是这个味，想它一年了'],
      caught: '进口嘛，就是从嘴进去的',
    },
    {
      id: 2,
      part: 'legs',
      by: 'down',
      tips: '下滑一个人的腿',
      says: ['host', '进屋换拖鞋'],
      fake: ['no', 'worried', '皮鞋不能脱，它认我'],
      real: ['still', 'happy', '换，脚后跟都磨破了', { shoes: 'slippers', color: 'pink' }],
      caught: '脚太贵了，不能给人看',
    },
    {
      id: 3,
      what: ['icon:cigarette', '香烟'],
      behind: 'chouti',
      says: ['host', '抽屉里有烟，抽不抽'],
      fake: ['give', 'smug', '戒了，看看我的车钥匙吧', { icon: 'key', size: 80 }],
      real: ['no', 'happy', '戒了，省给娃买奶粉', { icon: 'baby-bottle', size: 80 }],
      caught: '三十七座，师傅还等着回去呢',
    },
    {
      id: 4,
      what: ['icon:mobile-phone', '手机'],
      to: 'host',
      host: ['phone', 'happy'],
      // The caller is the mother whoever is tested, so the function takes no argument.
      // calling(-38) has her at -38 and the dumpling at 38, calling(38) the reverse. Here the two
      // shots differ in nothing but their sides and give no clue; what tells the men apart is the
      // answer, and the real one asks for the dumplings in the picture.
      photo: () => [calling(-38), calling(38)],
      atOnce: true,
      says: ['host', '你妈喊你们吃饭'],
      fake: ['phone', 'smug', '等等，我这有个亿要谈'],
      real: ['run', 'joy', '来了来了，有饺子没'],
      caught: '还没开机，我先练练',
    },
    {
      id: 5,
      by: 'double',
      at: [-290, -25],
      size: 380,
      was: 'door',
      now: drawProp('door', { open: 1, beyond: '#bfe6f5' }),
      tips: '双击打开门',
      says: ['host', '谁的车，堵我家门口了'],
      fake: ['wave', 'smug', '我的，后面那八辆也是'],
      real: ['bow', 'worried', '我的电瓶车，我去挪'],
      caught: '八辆是来接亲的，我蹭个镜头',
    },
    {
      id: 6,
      part: 'body',
      by: 'left',
      tips: '左滑一个人的西装',
      says: ['host', '屋里热，西装脱了'],
      fake: ['coverEyes', 'worried', '吊牌别剪，我爱听它响', { icon: 'label', at: 'chest', size: 70 }],
      real: ['laugh', 'shy', '里面的毛衣，您去年织的', { wear: 'hoodie', color: 'red', neck: 'high', print: 'checks' }],
      caught: '七天能退，今天第六天',
    },
    {
      id: 7,
      what: ['seeds', '瓜子'],
      says: ['host', '刚收完半条街，嗑瓜子聊聊'],
      fake: ['eat', 'smug', '我们谈大生意的，不吐壳'],
      real: ['eat', 'joy', '给我搬个凳子，从三婶家说起'],
      caught: '咽下去了，有点扎',
    },
    {
      id: 8,
      what: ['icon:tear-off-calendar', '日历'],
      says: ['host', '哪天走呀'],
      fake: ['lookAround', 'smug', '初二就走，公司离不开我'],
      real: ['pray', 'sad', '能待到十五不，十六也行'],
      caught: '公司养了条狗，得有人喂',
    },
    {
      id: 9,
      what: ['icon:framed-picture', '画'],
      says: ['host', '画买来了，挂哪'],
      fake: ['think', 'smug', '我家那幅，一笔八万'],
      real: ['carry', 'happy', '我来挂，您帮我看歪没歪'],
      caught: '我家那幅，是我侄子画的',
    },
    {
      id: 10,
      what: ['icon:red-envelope', '红包'],
      trap: '你已游戏失败，红包不能拖给男孩',
      says: ['host', '哎，多大了还要红包'],
      fake: ['bow', 'joy', '谢谢奶奶，我还小'],
      real: ['bow', 'joy', '谢谢奶奶，我也还小'],
    },
  ],
  room: {
    place: picture(backdrop('livingRoom', 'festive')),
    dian: picture(doormat, { at: [-290, -243] }),
  },
  game: {
    while_5: group(
      {
        lu: picture(road, { at: [-296, -176] }),
        che: picture('icon:oncoming-automobile', { stands: [-330, -146], size: 82 }),
        dian: picture('icon:motor-scooter', { stands: [-340, -204], size: 56 }),
      },
      { hidden: true },
    ),
    after_done_5: picture(road, { at: [-296, -176], hidden: true }),
    after_win2: figure(
      person('clerk', { color: 'navy', acts: { animation: 'point', at_win3: { motion: 'bow', mood: 'love' } } }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
  },
});
