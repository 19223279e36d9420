// Somebody in black with a scythe has come into the hospital, and the doctor keeps him busy until
// morning. He has an appointment: it's his neck. He is easily distracted. His list isn't for him to see.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, seatIn } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

/**
 * Shorthand for `hidden: true`, for what waits for its moment: the list, the doctor's two tools,
 * the sun and the second cockroach.
 */
const hidden = true;
/**
 * The height shared by the six things laid out at the bottom: five in `things`, and the list,
 * which is among the openers. Their x runs from -310 to 300 in gaps of 120 to 125, so a seventh
 * would need the row spaced anew. The hair dryer and the red envelope have heights of their own,
 * because they lie behind something.
 */
const ROW = -560;
/**
 * Makes something for the right hand, 100 in size by default. It doesn't hide it, since it serves
 * two uses: a step's `has` takes it as it is, while the slots of the two people below spread it
 * and add `hidden` themselves. A slot that forgets this would be in the hand from the start.
 */
const held = (icon: string, size = 100) => ({ icon, at: 'handRight', size }) as const;

/**
 * The scythe is in his left hand, which leaves the right one free for whatever he is given. The
 * name of that slot matters outside this figure: step 1 hides `scythe` while he looks at the
 * phone. The list stays hidden until at_lose shows it. His reactions to the steps are not here but
 * in each step's own `acts`, so only the endings are left to define.
 */
const reaper = person('vampire', {
  mood: 'neutral',
  slots: {
    hood: { look: 'cape', color: 'black' },
    scythe: { icon: 'draw:sickle', at: 'handLeft', size: 170, turn: 40, dy: -20 },
    list: { ...held('scroll'), hidden },
  },
  acts: {
    at_lose: { motion: 'nod', mood: 'smug', shows: ['list'] },
    at_win2: { motion: 'nod', mood: 'shy' },
  },
});
/**
 * He has acts for steps 4 and 7 alone, because those are the two whose thing is dropped on him.
 * There he takes it in hand himself: while_4 shows the microphone, while_7 the hair dryer. If
 * either step gets another id, its act here must be renamed too. at_lose2 and at_win3 go with the
 * lines of the same ending, which are his.
 */
const doctor = person('doctor', {
  mood: 'worried',
  slots: {
    mic: { ...held('microphone', 80), hidden },
    dryer: { ...held('draw:hairDryer'), hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    while_4: { motion: 'shout', mood: 'joy', shows: ['mic'] },
    while_7: { motion: 'attack', mood: 'evil', shows: ['dryer'] },
    at_lose2: { motion: 'cry', mood: 'cry' },
    at_win: { motion: 'nod', mood: 'happy' },
    at_win3: { motion: 'laugh', mood: 'joy' },
  },
});

/**
 * The one place for the bed. The patient is seated by it, and the back and front halves both stand
 * 16 lower, at y -250, so that he lies between two pictures that fit together. Change it and all
 * three move; the zzz above him has a position of its own and stays behind.
 */
const BED = [-10, -234] as const;
/**
 * He has a single act, asleep in the bed pose, so nothing that happens in the ward wakes him.
 */
const patient = person('oldMan', {
  pose: 'bed',
  mood: 'asleep',
  acts: { animation: { motion: 'sleep', pose: 'bed', mood: 'asleep' } },
});

/**
 * Two things have to be uncovered first: the open drawer gives the hair dryer for step 7, and the
 * list on the computer gives the red envelope for step 10. That is why both tips have two parts,
 * split by a bar. The list is also what trap 11 takes, so its target decides between help and
 * defeat. Step 7 names its speakers because there the doctor talks first. In `vain` the target
 * comes first, then the thing: an envelope on the computer has its own answer, a cat gets the line
 * `payroll`. before_win is the night; without it the ward is in daylight.
 */
export default propBoxScene({
  id: 29770,
  name: '死神和医生抢人',
  title: '拖住黑衣人到天亮',
  levelType: '搞笑',
  counts: 'bar',
  view: { at: [0, -60], width: 740 },
  bubbles: {
    talk1: { at: [180, 115], who: 'mainRole', tail: 'right' },
    talk2: { at: [-200, 105], who: 'yisheng' },
  },
  lines: {
    start: ['talk2', '拿镰刀的，病人刚睡着，您别过来'],
    start2: ['talk1', '我不急，哎哟我这脖子，等到天亮'],
    start3: ['talk1', '我来接谁来着，名单搁哪了'],
    lose: ['talk1', '王大夫，值夜班的，下月全是你'],
    lose2: ['talk2', '那你还是把我带走吧'],
    win: ['talk2', '天亮了，您可以走了吧'],
    win2: ['talk1', '我挂了号的，镰刀太沉，脖子疼'],
    win3: ['talk2', '您早说呀，坐，我给您按按'],
    wish_5: ['talk2', '您上夜班，不用打卡吗'],
    wish_8: ['talk1', '天一亮我就下班，见不得光'],
    wish_1: ['talk2', '这种人，低头一刷就忘了时间'],
    wish_2: ['talk2', '他一个人跑夜路，准缺个伴'],
    wish_3: ['talk2', '他看着冷冰冰，没准也有球队'],
    wish_4: ['talk2', '我一开口，全班同学都搬家'],
    wish_6: ['talk1', '说了半天，嘴唇都起皮了'],
    wish_7: ['talk1', '幸好今晚没风，我脖子怕吹'],
    wish_9: ['talk2', '黑衣人啥也不怕？我看未必'],
    wish_10: ['talk1', '上了一辈子夜班，没见过钱'],
    payroll: ['talk2', '这台算加班费的，得先报名字'],
  },
  vain: {
    diannao: {
      hongbao: ['talk2', '电脑不收红包'],
      shouji: ['talk2', '它自己有屏幕'],
      brought: 'payroll',
      else: 'payroll',
    },
    mainRole: {
      huatong: ['talk1', '我不唱，谁唱得难听谁来'],
      dianzha: ['talk1', '别晃我，不知道的还当窗外天亮了'],
      chuifeng: ['talk1', '我头发没湿，别对着我吹'],
      brought: ['talk1', '这个不用给我'],
    },
    yisheng: {
      shouji: ['talk2', '我值班呢，让闲的人刷'],
      mao: ['talk2', '我对猫过敏，给怕冷清的'],
      hongbao: ['talk2', '医生不收红包，他没说不收'],
      dianzha: ['talk2', '我看得见，就是窗外太黑'],
      zhanglang: ['talk2', '我天天见它，吓不着我'],
      brought: ['talk2', '我拿着，拦不住他'],
    },
    brought: ['talk2', '放这儿拦不住他'],
  },
  openers: {
    chouti: { by: 'down', was: 'nightstand', now: drawProp('nightstand', { open: 1 }), stands: [-5, -450], size: 120 },
    mingdan: {
      by: 'carry',
      was: 'icon:scroll',
      at: [300, ROW],
      size: 95,
      onto: 'diannao',
      says: ['talk2', '他的名单，输进电脑算算加班'],
      front: true,
    },
  },
  things: {
    shouji: { what: 'phone', at: [-310, ROW], size: 90 },
    mao: { what: 'icon:cat', at: [-190, ROW], size: 100 },
    huatong: { what: 'icon:microphone', at: [-70, ROW], size: 90 },
    dianzha: { what: 'icon:flashlight', at: [55, ROW], size: 90 },
    zhanglang: { what: 'icon:cockroach', at: [180, ROW], size: 84 },
    chuifeng: { what: 'hairDryer', at: [-5, -395], size: 76, behind: 'chouti' },
    hongbao: { what: 'icon:red-envelope', at: [0, -290], size: 90, behind: 'mingdan' },
  },
  steps: [
    {
      id: 1,
      tips: '拖动手机给黑衣人',
      takes: 'shouji',
      says: '小视频呀，低头看，脖子更疼',
      acts: { motion: 'carry', mood: 'joy', hides: ['scythe'] },
      has: held('mobile-phone', 90),
      next: '那您仰着看，看到天亮',
    },
    {
      id: 2,
      tips: '拖动小猫给黑衣人',
      takes: 'mao',
      says: '它跟我招手，你好你好',
      acts: ['love', 'nod'],
      has: held('cat', 130),
      next: '它那是想挠您',
    },
    {
      id: 3,
      tips: '点击电视',
      by: 'tap',
      at: [-10, 200],
      size: 150,
      was: 'television',
      now: 'television',
      gets: ['icon:soccer-ball', 60],
      says: '球赛呀，踢完再说',
      acts: ['joy', 'nod'],
      next: '重播的，能踢一晚上',
    },
    {
      id: 4,
      tips: '拖动话筒给医生',
      takes: 'huatong',
      onto: 'yisheng',
      says: '别唱了，鬼都让你唱跑了',
      acts: ['scared', 'coverEars'],
      next: '还有三段副歌呢',
    },
    {
      id: 5,
      tips: '双击墙上的打卡机',
      by: 'double',
      at: [105, 215],
      size: 90,
      was: 'icon:timer-clock',
      now: 'icon:timer-clock',
      says: '坏了，我今天还没打卡',
      acts: ['shocked', 'push'],
      next: '这是我们医院的，您打也白打',
    },
    {
      id: 6,
      tips: '下滑茶壶',
      by: 'down',
      at: [250, 205],
      size: 90,
      was: 'icon:teapot',
      now: 'icon:teapot',
      says: '都躲着我，头一回有人倒茶',
      acts: ['happy', 'drink'],
      has: held('hot-beverage'),
      next: '这壶，泡药用的，啊，您慢用',
    },
    {
      id: 7,
      tips: '下滑抽屉，|拖动吹风筒给医生',
      takes: 'chuifeng',
      onto: 'yisheng',
      says: ['talk2', '起风了，您等风停了再走'],
      next: ['talk1', '别吹，我里面穿的是秋裤'],
      acts: ['cold', 'shake'],
    },
    {
      id: 8,
      tips: '拖动手电筒到窗户',
      takes: 'dianzha',
      at: [-180, 270],
      size: 200,
      says: '太阳出来了？我上夜班的',
      acts: ['scared', 'scared'],
      next: '手电筒，您接着等',
    },
    {
      id: 9,
      tips: '拖动蟑螂给黑衣人',
      takes: 'zhanglang',
      says: '妈呀，蟑螂，你快踩它',
      acts: ['shocked', 'scared'],
      next: '您是干这行的，您来',
    },
    {
      id: 10,
      tips: '拖动名单到电脑，|拖动红包给黑衣人',
      takes: 'hongbao',
      says: '加班费？我们那儿没这个',
      acts: ['love', 'nod'],
      has: held('red-envelope'),
      next: '从唐朝算起的，您慢慢数',
    },
    {
      id: 11,
      takes: 'mingdan',
      trap: '您已游戏失败，不能拖动名单给黑衣人',
      says: '哦，差点忘了正事',
      acts: ['smug', 'nod'],
      has: held('scroll'),
    },
  ],
  goes: { '9': { pao: [-320, -420] } },
  room: {
    ward: picture(backdrop('hospital')),
    before_win: picture(backdrop('hospital', 'night')),
    bedBack: picture(drawProp('bed', { part: 'back' }), { stands: [BED[0], BED[1] - 16], scale: 0.75 }),
    patient: figure(patient, seatIn('bed', BED, patient, 0.75)),
    bedFront: picture(drawProp('bed', { part: 'front' }), { stands: [BED[0], BED[1] - 16], scale: 0.75 }),
    telly: picture('wallShelf', { at: [-10, 146], size: 180 }),
    tea: picture('wallShelf', { at: [250, 154], size: 110 }),
    zzz: picture('icon:zzz', { at: [-20, -30], size: 80 }),
  },
  game: {
    while_8: picture('icon:sun', { at: [-180, 270], size: 130, hidden }), // so bright is the torch
    yisheng: figure(doctor, { at: [-220, -440], scale: 1 }),
    mainRole: figure(reaper, { at: [200, -440], scale: 1.02 }),
    diannao: picture('computer', { stands: [-5, -335], size: 110 }),
    pao: group({ after_9: picture('icon:cockroach', { size: 74, hidden }) }, { at: [180, -420] }),
  },
});
