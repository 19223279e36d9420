// The woman in the mirror gets up earlier than the one before it. The landlord has saved the glass and rented out one room twice.

import { dot, path, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { type Actor, area, backdrop, component, figure, picture, portrait } from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy, written } from './clueHunt.scene.ts';

/**
 * She stands in every room, as tenant1, tenant2 and tenant3. In the third room her portrait also
 * fills the mirror, since the player is then on the other side and sees her where the neighbour
 * used to be. A change here therefore shows in the glass as well.
 */
const tenant = person('woman', {
  hair: 'curly',
  wears: 'pyjamas',
  color: 'pink',
  mood: 'scared',
  acts: {
    animation: { motion: 'shake', mood: 'scared' },
    point: { motion: 'point', mood: 'shocked' },
    fedUp: { motion: 'handsOnHips', mood: 'angry' },
  },
});
/**
 * For two rooms she is only a portrait in the mirror; in the third she stands there in person as
 * nvgui, hidden at first. Her three acts have the same names as the tenant's, so either woman can
 * be given the same act. The lipstick she wears is what the clue lipstick3 talks about.
 */
const other = person('woman', {
  hair: 'bob',
  hairColor: 'black',
  wears: 'pyjamas',
  color: 'green',
  mood: 'smug',
  slots: { lips: { look: 'lipstick' } },
  acts: {
    animation: { motion: 'idle', mood: 'smug' },
    point: { motion: 'point', mood: 'shocked' },
    fedUp: { motion: 'handsOnHips', mood: 'angry' },
  },
});
/**
 * The neighbour again, with slices of cucumber on her face, as the answer to the wrong button
 * explains. Hair, clothes, colour and lipstick are copied out and not shared with the person
 * above, so a new look for her must be entered in both places or she will seem a stranger.
 */
const masked = person('woman', {
  hair: 'bob',
  hairColor: 'black',
  wears: 'pyjamas',
  color: 'green',
  mood: 'angry',
  slots: { lips: { look: 'lipstick' }, slices: { look: 'cucumber' } },
  acts: { animation: { motion: 'handsOnHips', mood: 'angry' } },
});
/**
 * The shapes are joined into one string from the back to the front, so the order matters: the body
 * first, then the label, the window and the reels on top of them. All of it is centred on x 65,
 * half the width of 130: the label runs from 12 to 118, the window from 30 to 100, and the reels
 * sit at 43 and 87. Both the tape clue and the tape that is dragged use this drawing.
 */
const cassette = drawing(
  () =>
    rect(0, 0, 130, 84, '#4a4468', 10) +
    rect(12, 10, 106, 44, '#fff3d6', 6) +
    rect(30, 24, 70, 26, '#2f2a3e', 13) +
    dot(43, 37, 9, '#ffffff') +
    dot(87, 37, 9, '#ffffff') +
    path('M30 84L38 64H92L100 84Z', '#363050'),
);
/** Through the wall into the room next door. */
const opening = drawing(() => dot(100, 100, 100, '#8d7768') + dot(108, 106, 84, '#f6e3b8'));
/**
 * Gives a portrait the pale blue ground of a looking glass. It does not turn the face round; only
 * the backdrop of the third room is flipped. The tenant, the neighbour and the masked neighbour
 * all go through it, so they look as if they were in the same mirror.
 */
const mirrored = (who: Actor) => portrait(who, '#bfe3f2');
/**
 * One fade for the person in the glass in all three rooms, three seconds long. The line near2
 * remarks on her coming and going, so without this component that line would make no sense.
 */
const comesAndGoes = component('NodeAnimation', { motion: 'fade', size: 80, seconds: 3 });
/** The round mirror of the bathroom. */
const MIRROR = { at: [-177, 273], size: 196 } as const;
/**
 * Closed and open drawers both stand here, at the same scale, so showing chouti2 in place of
 * chouti1 looks like one chest being opened. The receipt, the radio and the tape clue have the
 * same x of -60 written out by hand, so they stay behind if this is moved.
 */
const DRAWERS = [-60, -241] as const;

/**
 * The third room is the first seen from behind: its backdrop is scaled by -1 across, so the mirror
 * at x -177 comes to 177. Those numbers are written out there and do not follow MIRROR. The glass
 * is 212 wide and the portrait 196, which leaves a rim of 8 all round. In the bedroom the brick
 * lies at the very spot of the curtain and the note at that of the pillow, so each cover must move
 * with its clue. A clue with written text also has a window, which the hint tells the player to
 * tap after reading.
 */
export default clueHunt({
  id: 25481,
  name: '镜中人不是我',
  levelType: '找茬',
  view: {
    of: {
      tiles: picture(backdrop('bathroom', 'evening')),
      her: picture(mirrored(other), { at: [110, 30], size: 250 }),
      me: figure(tenant, { at: [-130, -390] }),
    },
    at: [0, 10],
    width: 560,
  },
  vain: {
    luyindaiTarget: ['', '录音机里没带子，按了也没声'],
    chouti1: ['', '抽屉锁着，得找个细的东西捅一捅'],
  },
  TimerNum: 300,
  teller: 'woman',
  bubbles: {
    talkTenant: { at: [-190, 100], who: 'tenant3' },
    talkOther: { at: [190, 100], who: 'nvgui', tail: 'right', voice: 'girl' },
  },
  lines: {
    smile: ['', '我冲她笑了笑，她翻了个白眼'],
    near2: ['', '镜子里的人一会儿在，一会儿不在，我可没动'],
    win1: ['talkTenant', '你就是镜子里那个'],
    win2: ['talkOther', '你才是镜子里那个'],
    win3: ['talkTenant', '走，找房东退一半房租'],
  },
  sounds: {
    click: { sound: 'click' },
    drawer: { sound: 'box' },
    swish: { sound: 'swipe' },
    tape: { sound: 'electric' },
  },
  scenes: {
    1: {
      title: '查查镜子里是谁',
      opens: ['新租的房子什么都好\n就是镜子里那个人，起得比我早', 3],
      picture: {
        bathroom: picture(backdrop('bathroom', 'evening')),
        glass1: picture('icon:white-circle', { at: MIRROR.at, size: 212, tint: '#a9cfe6' }),
        jingzinvgui0: picture(mirrored(other), { ...MIRROR, has: [comesAndGoes] }),
        tenant1: figure(tenant, { at: [-230, -430], scale: 0.92 }),
      },
      clues: {
        paste: clue(
          'toothpaste',
          { at: [-60, -404], size: 90 },
          '牙膏',
          '牙膏用得飞快，像两个人在用',
          '点击地上的牙膏',
        ),
        towel: clue('towel', { at: [20, 50], size: 110 }, '毛巾', '毛巾是湿的，我今天还没洗脸', '点击墙上的毛巾'),
        lipstick: clue(
          'icon:lipstick',
          { at: [110, -404], size: 84 },
          '口红',
          '口红短了一截，镜子里的人气色真好',
          '点击地上的口红',
        ),
        advert: clue(
          'icon:newspaper',
          { at: [270, 60], size: 100 },
          '租房广告',
          '广告写着：送大镜子，还会聊天',
          '点击右边墙上的广告，|看完再点一下',
          written('精装一室\n拎包入住\n送大镜子\n会聊天'),
        ),
      },
    },
    2: {
      title: '躲进卧室再查查',
      opens: ['我躲进了卧室\n卧室里也有一面镜子', 3],
      picture: {
        bedroom: picture(backdrop('room', 'night')),
        tvStand: picture('drawers', { stands: [235, -210], scale: 0.75 }),
        tv: picture('television', { stands: [235, -85], size: 200 }),
        tvOn: picture(drawProp('television', { snow: 1 }), { stands: [235, -85], size: 200, hidden: true }),
        bed2: picture('bed', { stands: [-130, -330] }),
        glass2: picture('icon:white-circle', { at: [-60, 150], size: 206, tint: '#a9cfe6' }),
        jingzinvgui: picture(mirrored(other), { at: [-60, 150], size: 190, has: [comesAndGoes] }),
        tenant2: figure(tenant, { at: [120, -440], scale: 0.9 }),
      },
      clues: {
        window: clue(
          'icon:brick',
          { at: [-290, 110], size: 110, hidden: true },
          '窗户',
          '窗帘后面没有窗，是隔壁的墙',
          '右滑左边的窗帘，|点击墙砖',
        ),
        henzi: clue(
          drawProp('handPrint', { color: '#9d8fc8' }),
          { at: [-28, 122], size: 84, hidden: true },
          '手印',
          '手印在镜子那一面，我擦不掉',
          '点击电视机，再|点击镜子上的手印',
        ),
        note: clue(
          'icon:page-facing-up',
          { at: [-205, -195], size: 90, hidden: true },
          '纸条',
          '纸条是从镜子缝里塞过来的',
          '拖开枕头，|点击纸条，|看完再点一下',
          written('你天天盯着我\n看什么'),
        ),
        comb: clue('comb', { at: [-20, -404], size: 90 }, '梳子', '我梳头她也梳头，她还嫌我慢', '点击地上的梳子'),
        slippers: clue(
          'slippers',
          { at: [-250, -404], size: 100 },
          '拖鞋',
          '拖鞋是我的，可我从不摆这么齐',
          '点击左下角的拖鞋',
        ),
        noodles: clue(
          'cupNoodles',
          { stands: [225, -425], size: 70 },
          '泡面',
          '泡面我才泡上，她先吸溜了一口',
          '点击地上的泡面',
        ),
        alarm: clue(
          'icon:alarm-clock',
          { at: [310, -390], size: 90 },
          '闹钟',
          '闹钟一响，镜子里先伸手按掉了',
          '点击右下角的闹钟',
        ),
      },
      above: {
        zhentou: picture('pillow', { at: [-205, -195], size: 150 }),
        chuanglian: picture(drawProp('curtains', { color: 'purple' }), { at: [-290, 110], size: 160 }),
        dianshijiClick: area([200, 150], { at: [235, -10] }),
      },
      question: {
        asks: '镜子里的人怎么办',
        right: '敲敲镜子',
        wrong: '贴张符',
        answer: '谁也别想坏我的好事，我正敷黄瓜呢',
        revive: '镜子里的人生气了，是否复活',
      },
    },
    3: {
      title: '查查镜子那一边',
      opens: ['我敲了三下镜子\n里面的人说：门没锁，绕过来吧', 3.5],
      picture: {
        mirrored: picture(backdrop('bathroom', 'evening'), { scale: [-1, 1] }),
        glass3: picture('icon:white-circle', { at: [177, 273], size: 212, tint: '#a9cfe6' }),
        hole3: picture(opening, { at: [177, 273], size: 184, hidden: true }),
        jingzinvgui2: picture(mirrored(tenant), { at: [177, 273], size: 196, has: [comesAndGoes] }),
        chouti1: picture('drawers', { stands: DRAWERS, scale: 0.8 }),
        chouti2: picture(drawProp('drawers', { open: 1 }), { stands: DRAWERS, scale: 0.8, hidden: true }),
        tenant3: figure(tenant, { at: [-240, -430], scale: 0.9 }),
        nvgui: figure(other, { at: [240, -430], scale: [-0.92, 0.92], hidden: true }),
        luyindaiTarget: picture('icon:radio', { at: [-60, -60], size: 120 }),
      },
      clues: {
        contract: clue(
          'icon:clipboard',
          { at: [60, 110], size: 90 },
          '合同',
          '她的合同跟我一样，也送大镜子',
          '点击墙上的合同',
        ),
        talisman: clue('talisman', { at: [300, 130], size: 60 }, '符', '她也贴了张符，防我的', '点击镜子旁边的符'),
        paste3: clue(
          'toothpaste',
          { at: [60, -404], size: 90 },
          '牙膏',
          '我的牙膏在她这，她说是镜子送的',
          '点击地上的牙膏',
        ),
        letter: clue(
          'icon:envelope',
          { at: [-60, 190], size: 96 },
          '投诉信',
          '她投诉了三次：镜中人不是我',
          '点击墙上的投诉信',
        ),
        diary: clue(
          'icon:notebook',
          { at: [140, -300], size: 84 },
          '日记',
          '日记写着：镜子里的女鬼又没洗头',
          '点击地上的日记',
        ),
        towel3: clue(
          'towel',
          { at: [-300, 110], size: 100 },
          '毛巾',
          '她这条毛巾，我找了一个星期',
          '点击左边墙上的毛巾',
        ),
        nails: clue('nail', { at: [60, 230], size: 70 }, '钉子', '镜框是房东新钉的，钉子还歪着', '点击镜子旁边的钉子'),
        lipstick3: clue(
          'icon:lipstick',
          { at: [320, -404], size: 84 },
          '口红',
          '口红短的那截，在她嘴上',
          '点击右下角的口红',
        ),
        receipt: clue(
          'icon:receipt',
          { at: [-60, -150], size: 84, hidden: true },
          '收据',
          '房东买了镜框，没买镜子',
          '拖动发簪到抽屉，|点击收据，|看完再点一下',
          written('镜框 1个\n镜子 0个\n锤子 1把'),
        ),
        tape: clue(
          cassette,
          { at: [-60, -60], size: 100, unseen: true, hidden: true },
          '录音带',
          '房东在录音里说：镜子多贵呀，挖个洞得了',
          '拖动录音带到录音机',
        ),
      },
      above: {
        fajiaDrag: picture('hairpin', { at: [-40, -404], size: 84, hidden: true }),
        luyindaiDrag: picture(cassette, { at: [-130, -404], size: 100, hidden: true }),
      },
    },
  },
  wrong: { masked5: figure(masked, { at: [0, -600], scale: 1.1, hidden: true }) },
  kill: struckBy(mirrored(masked)),
});
