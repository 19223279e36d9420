// She stands before her door and has to go, urgently, and the locksmith has brought a hammer. The neighbour
// has ideas, too. The key has been in the handbag all the time, and the flat is one floor higher.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  area,
  backdrop,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

/**
 * Five parts of the game start this way: the broken door, the open one, the key in the lock, the
 * old man and the neighbour. The shut door, its notice and its number share the group before_lose,
 * so that they vanish together when after_lose brings the empty frame and the two planks. If the
 * notice stood outside that group, it would hang in the air where the door had been. The neighbour
 * has to be there from step 4, when she first speaks; the old man speaks only after the deed.
 */
const hidden = true;
/** The frame, without its door. */
const GONE = drawing(() => rect(-105, -404, 210, 404, '#e6b98f', 4) + rect(-91, -390, 182, 390, '#3f3350'));

/** What a kick at the door costs. */
const notice = drawing(() => rect(0, 0, 120, 90, '#fff8e0', 6) + written('踢一脚/八千', 8, 8, 104, 74, '#c63a3a'));

/** It is said to be on the eighth floor. */
const number = drawing(() => rect(0, 0, 100, 56, '#4a5f8f', 8) + written('801', 14, 8, 72, 40, '#ffffff'));

/**
 * Shared by the shut and the open door, so that one takes the place of the other exactly. The
 * empty frame repeats the same numbers by hand and has to be changed with them. So has suo, the
 * area where the key is dropped: 220 by 440 around [-85, -20], it spans x from -195 to 25 and y
 * from -240 to 200. It begins just below the door's foot at -235 and takes in the notice, the
 * number and the spot where the key ends up, at [0, -58].
 */
const DOOR = { stands: [-85, -235], size: 210 } as const;

/**
 * There are three hearts here, so two wrong replies are forgiven and the third loses. Plain text
 * in asks belongs to the locksmith's bubble, shi_talk; in steps 4 and 5 the neighbour joins in, so
 * each question and answer there names its bubble. After step 7 the handbag can be swiped up. It
 * stays, and yaoshi, which was behind it, comes free 120 higher and is dragged to suo. That is the
 * deed, 804: the key shows in the door, and the neighbour moves from x 18 to 95, away from the
 * doorway.
 */
export default conversation({
  id: 30065,
  name: '门打不开急死人',
  title: '别让开锁师傅砸门',
  levelType: '搞笑',
  set: { reactsToDeeds: false },
  view: PAIR,
  bubbles: {
    nv_talk: { at: [-245, 130], who: 'nv' },
    lin_talk: { at: [18, 125], tail: 'right', who: 'after_4' },
    shi_talk: { ...rightTalk(), who: 'shi' },
    // Beside the neighbour's, which stays.
    shi2_talk: { ...rightTalk(), tail: 'left', who: 'shi' },
    ye_talk: { at: [-155, 130], who: 'ye' },
    men_talk: { at: [-45, 95], voice: 'woman', who: 'kai' },
  },
  asks: 'shi_talk',
  replies: 'nv_talk',
  lines: {
    start: ['nv_talk', '师傅快点，我憋不住了，我要上厕所'],
    lose: ['shi_talk', '开了，门也没了，收您两百'],
    lose2: ['nv_talk', '不用了，我也不用上了'],
    '804_1': ['ye_talk', '姑娘，你谁呀，怎么进来就跑'],
    win: ['men_talk', '大爷，借用一下，我家好像在楼上'],
    win2: ['ye_talk', '楼上也是我家，你是对面那栋的'],
  },
  steps: [
    {
      asks: '我这锤子，一下就开',
      replies: [
        ['厕所要门', '门没了，我怎么上厕所', '对，对，那我先敲敲'],
        ['轻点砸', '您轻点砸', '轻点，那得砸一百下'],
        ['换个大的', '有没有更大的锤子', '有，我带了一套'],
      ],
    },
    {
      asks: '要不，我从窗户爬进去',
      replies: [
        ['这是八楼', '门上写着八零一，您会飞吗', '不，不会，我妈也不会'],
        ['我扶梯子', '我给您扶梯子', '好，我的梯子，够到二楼'],
        ['窗户也锁了', '窗户也锁了', '那我先砸窗户'],
      ],
    },
    {
      asks: '真是您家，您咋看着不急',
      replies: [
        ['看我的汗', '您看我这汗，都憋成喷泉了', '也，也是，我看着都急'],
        ['鞋是我的', '门口那双鞋，就是我的', '四十五码，您脚真大'],
        ['你问邻居', '您问邻居去', '邻居说，没见过您'],
      ],
    },
    {
      asks: ['lin_talk', '你谁呀，吵什么，我家墙刚刷的'],
      also: ['shi2_talk', '砸门，就一下'],
      replies: [
        ['会砸到您墙', '大姐，他手一抖，砸的是您家墙', ['lin_talk', '师傅，你可拿稳了']],
        ['您也来砸', '您也来砸一下', ['lin_talk', '好呀，我家有斧子，等着']],
        ['马上就好', '对不起，马上就好', ['shi_talk', '对，马上就砸，捂耳朵']],
      ],
    },
    {
      asks: ['lin_talk', '用卡一划就开，就是费卡'],
      also: ['shi2_talk', '划哪张卡'],
      replies: [
        ['划您工资卡', '划您的工资卡吧', ['shi_talk', '不，不行，门哪有卡贵']],
        ['划我的', '划我的卡', ['shi_talk', '咔，断了，您还有吗']],
        ['拿菜刀划', '拿菜刀划', ['lin_talk', '我家有，还有电锯']],
      ],
    },
    {
      asks: '我叫徒弟来，他会踢门',
      replies: [
        ['踢一脚八千', '门上贴着呢，踢一脚八千', '八千，徒弟，你别来了'],
        ['叫吧', '快叫他来', '好，他还带个更能踢的'],
        ['我也会踢', '我也会踢', '来，一人一脚'],
      ],
    },
    {
      asks: '那在墙上挖个洞，进门不用钥匙',
      replies: [
        ['贼也不用', '那贼进门，也不用钥匙了', '对，对呀，那我还开什么锁'],
        ['挖大点', '挖大点，我好进', '好嘞，顺便给您开个天窗'],
        ['要多久', '要挖多久', '不久，下礼拜二'],
      ],
    },
    {
      asks: '最后一招，一起撞，包别碍事',
      replies: [
        ['一二三', '一，二，三', '哎哟，门没事，你包里咋叮当响'],
        ['您撞', '您撞，我来数数', '行，先把你的包拿开'],
        ['先歇会儿', '先歇会儿再撞', '我坐你包上，哎哟，啥硌我'],
      ],
      deed: '等等，我包里怎么有钥匙',
      takes: 'yaoshi',
      onto: 'suo',
      tips: '上滑打开包，|拖动钥匙到门',
    },
  ],
  openers: { bao: { by: 'up', was: 'icon:handbag', at: [-90, -435], size: 130, after: 7, stays: true, front: true } },
  things: { yaoshi: { what: 'icon:key', at: [-90, -315], size: 110, behind: 'bao' } },
  goes: { '804': { after_4: [95, -345] } },
  room: {
    hall: picture(backdrop('room', 'evening')),
    zang1: picture('stain', { at: [30, -505], size: 90 }),
    xie: picture('leatherShoes', { at: [-66, -262], size: 84 }),
    zang2: picture('stain', { at: [-170, -480], size: 60 }),
  },
  game: {
    before_lose: group({
      guan: picture('door', DOOR),
      tie: picture(notice, { at: [-118, 75], size: 96 }),
      hao: picture(number, { at: [-50, 130], size: 76 }),
    }),
    after_lose: group(
      {
        dong: picture(GONE, { stands: [-85, -235], size: 210 }),
        ban1: picture('plank', { at: [-150, -265], size: 170, angle: 12 }),
        ban2: picture('plank', { at: [-30, -285], size: 150, angle: -20 }),
      },
      { hidden },
    ),
    kai: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden }),
    after_804: picture('icon:key', { at: [0, -58], size: 60, angle: -45, hidden }),
    suo: area([220, 440], { at: [-85, -20] }),
    ye: figure(
      person('oldMan', {
        wears: 'pyjamas',
        mood: 'shocked',
        slots: { bao2: { icon: 'newspaper', at: 'handRight', size: 90 } },
        acts: { animation1: { motion: 'talk', mood: 'shocked' } },
      }),
      { at: [-155, -300], scale: 0.84, hidden },
    ),
    after_4: figure(
      person('woman', {
        wears: 'pyjamas',
        color: 'purple',
        slots: { juan: { look: 'curlersHat' } },
        acts: { animation1: { motion: 'argue', mood: 'bored' }, while_right: { motion: 'shake', mood: 'worried' } },
      }),
      { at: [18, -345], scale: 0.82, hidden },
    ),
    nv: figure(
      person('woman', {
        wears: 'suit',
        color: 'plum',
        hair: 'bob',
        mood: 'worried',
        slots: { ...STRUCK, han: { look: 'sweat' } },
        acts: {
          ...DUEL,
          animation: { motion: 'shake', mood: 'worried', seconds: 0.9 },
          animation3: { motion: 'scared', mood: 'cry' },
          animation1: { motion: 'argue', mood: 'worried' },
        },
      }),
      { at: [-245, -465] },
    ),
    shi: figure(
      person('man', {
        wears: 'overalls',
        hair: 'short',
        slots: { ...STRUCK, chui: { icon: 'hammer', at: 'handRight', size: 115 } },
        acts: { ...DUEL, animation3: { motion: 'still', mood: 'shocked' } },
      }),
      { ...ON_RIGHT, at: [215, -465] },
    ),
    hearts: hearts(3, [0, 395]),
  },
});
