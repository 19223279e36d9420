// He makes himself over to surprise his girlfriend. She sends the handsome stranger away before her untidy boyfriend comes.
// He wants to surprise her, and overdoes it.

import { oval } from '../../../art/draw.ts';
import { animal, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

/**
 * Used twice in step four, for the thing on offer and for what he then wears, so both look alike.
 * The wear key is added only on the worn one, since outfit takes the kind of garment as its own
 * argument.
 */
const JUMPER = { color: 'teal', sleeve: 'long', neck: 'high', print: 'stripes', printColor: 'white' } as const;
/**
 * Goes on as a coat, not a top, but still takes the place of yifu: the step hides the old vest
 * whichever side is taken.
 */
const JACKET = { color: 'brown', loose: 1, ease: 12 } as const;
/**
 * The wrong choice in step five, shared in the same way between the offer and the man's legs.
 */
const LONG_JOHNS = { color: 'grey', ease: 2 } as const;

/** Between hair and beard. */
const soot = drawing(
  () =>
    oval(0, 0, 20, 11, '#7a5230', 'opacity=".8"') +
    oval(46, 30, 9, 7, '#7a5230', 'opacity=".8"') +
    oval(8, 36, 8, 6, '#7a5230', 'opacity=".8"'),
);
/**
 * He wears nothing of his own, because each garment sits in a slot that a step can take off by
 * name. Hair and shoes are set directly and go by the names hair and shoes in hides. Renaming a
 * slot means changing the steps as well. The same man stands in both scenes, so his acts run from
 * start to the two endings.
 */
const man = person('man', {
  hair: 'tangled',
  hairColor: 'black',
  wears: 'nothing',
  shoes: 'slippers',
  shoeColor: 'green',
  slots: {
    kuzi: { wear: 'trousers', color: 'orange', print: 'flowers', length: 0.42, flare: 14 },
    yifu: { wear: 'top', color: 'white', sleeve: 'none', neck: 'strap' },
    zang: { look: 'dirty' },
    hui: { icon: soot, at: 'face', size: 74, dy: -18, z: 79 },
    huzi: { look: 'beard', color: 'black' },
  },
  acts: {
    at_start: { motion: 'handsOnHips', mood: 'smug' },
    at_over: { motion: 'wave', mood: 'joy' },
    at_won: { motion: 'give', mood: 'smug' },
    at_lost: { motion: 'wave', mood: 'joy' },
    at_lost_2: { motion: 'still', mood: 'shy' },
  },
});
/**
 * Her acts follow the misunderstanding: shy before a handsome stranger, then looking round in
 * worry, as her boyfriend is due. She has no act for lost_2, where he does the talking.
 */
const girlfriend = person('woman', {
  hair: 'ponytail',
  hairColor: 'brown',
  wears: 'hoodie',
  color: 'pink',
  acts: {
    at_won: { motion: 'still', mood: 'shy' },
    at_won_2: { motion: 'lookAround', mood: 'worried' },
    at_lost: { motion: 'crossArms', mood: 'bored' },
  },
});

/**
 * The answers must agree, in order, with WAYS in the play file. A name in hides can also be the
 * label of something gained earlier: step three hides 剃须刀, which takes away the baguette that the
 * razor found in step two, so that label must be changed in both places. Tissues in step one hide
 * zang and hui but bring a dirty look back, so he stays grubby. The list under lostWith holds the
 * six steps that change his looks; scent and gift are left out of it.
 */
export default dressUpScene({
  id: 27682,
  name: '给女友个惊喜',
  title: '把他收拾成帅哥',
  levelType: '变美',
  who: 'nan',
  copies: ['before_won_2'],
  view: { at: [30, -165], width: 700 },
  bubbles: {
    nan_talk: { at: [0, 0] },
    gou_talk: { at: [270, -290], tail: 'right', voice: 'boy' },
    nan_talk2: { at: [-170, 20], who: 'before_won_2' },
    nv_talk2: { at: [190, 20], who: 'nv', tail: 'right' },
  },
  speaks: 'nan_talk',
  lostWith: { same: ['1', '2', '3', '4', '5', '6'] },
  lines: {
    start: ['nan_talk', '今晚我要给女友一个惊喜'],
    start_2: ['gou_talk', '汪，先照照镜子，挺惊的'],
    over: ['nan_talk', '收拾好了，我都想追我自己'],
    won: ['nv_talk2', '帅哥，你敲错门了'],
    won_2: ['nv_talk2', '花留下，人快走，我男友要来了'],
    lost: ['nv_talk2', '帅哥，你身上啥味'],
    same: ['nv_talk2', '又是你呀，惊喜在哪'],
    lost_2: ['nan_talk2', '我，我刷牙了'],
    nothing: ['gou_talk', '汪，他站着等别人收拾'],
  },
  steps: [
    {
      asks: '脸上的灰，够种两棵葱',
      hides: ['zang', 'hui'],
      left: ['洗面奶', 'tube', '洗完才发现，胡子是真的'],
      right: ['纸巾', 'icon:roll-of-paper', '用完一卷，灰搬到脖子上了', { look: 'dirty' }],
      answer: 'left',
    },
    {
      asks: '胡子里藏着早饭，还藏着下巴',
      hides: ['huzi'],
      left: ['剃须刀', 'shaver', '找着半根面包，周一的', { icon: 'baguette-bread', at: 'handRight', size: 90 }],
      right: ['梳子', 'comb', '梳顺了，像要下山收徒弟', { look: 'longBeard', color: 'black' }],
      answer: 'left',
    },
    {
      asks: '头发该见见剪子了',
      hides: ['hair', '剃须刀'],
      left: ['编辫子', 'head', '邻居问我，演出几点开始', { hair: 'braid', color: 'black' }],
      right: ['清爽短发', 'head', '理发师收了我两个人的钱', { hair: 'short', color: 'black' }],
      answer: 'right',
    },
    {
      asks: '她前年熬了三晚，我还没穿过',
      hides: ['yifu'],
      left: ['新毛衣', outfit('top', JUMPER), '她前年织的，头一回下水', { wear: 'top', ...JUMPER }],
      right: ['老爸的夹克', outfit('coat', JACKET), '兜里摸出我爸的私房钱', { wear: 'coat', ...JACKET }],
      answer: 'left',
    },
    {
      asks: '花裤衩是睡觉穿的',
      hides: ['kuzi'],
      left: ['牛仔裤', 'alone', '太紧蹲不下，只好站得直', { wear: 'trousers', color: 'denim' }],
      right: ['秋裤', outfit('trousers', LONG_JOHNS), '我妈说要穿，没说穿外面', { wear: 'trousers', ...LONG_JOHNS }],
      answer: 'left',
    },
    {
      asks: '拖鞋啪嗒啪嗒，惊喜先漏了',
      hides: ['shoes'],
      left: ['雨靴', 'alone', '走一路，邻居都抬头看天', { shoes: 'boots', color: 'yellow' }],
      right: [
        '小白鞋',
        drawProp('leatherShoes', { color: '#ffffff' }),
        '拿牙膏刷的，走路带薄荷味',
        { shoes: 'sneakers', color: '#dbe3f4' },
      ],
      answer: 'right',
    },
    {
      asks: '闻着也得像个帅哥',
      left: ['香水', 'perfume', '喷一下，狗都不认我了'],
      right: ['杀虫剂', 'sprayBottle', '蚊子走了，她也会走'],
      answer: 'left',
    },
    {
      asks: '带样闻着香的，不是吃着香的',
      left: [
        '臭豆腐',
        drawProp('tofu', { stinky: 1 }),
        '人在楼下，味已经到了',
        { icon: 'draw:tofu', color: 'navy', at: 'handRight', size: 90 },
      ],
      right: ['一束花', 'icon:bouquet', '楼下买一送一，送的是香味', { icon: 'bouquet', at: 'handRight', size: 120 }],
      answer: 'right',
    },
  ],
  s1: {
    washroom: picture(backdrop('washroom')),
    gou: figure(
      animal('dog', {
        acts: {
          at_right: { motion: 'jump', mood: 'joy' },
          at_wrong: { motion: 'no', mood: 'worried' },
          at_7_1: { motion: 'lookAround', mood: 'worried' },
        },
      }),
      { at: [285, -560], scale: 0.75 },
    ),
    nan: figure(man, { at: [-10, -540] }),
  },
  s2: {
    hallway: picture(backdrop('hallway', 'evening')),
    nv: figure(girlfriend, { at: [165, -530], scale: 0.97 }),
    before_won_2: figure(man, { at: [-160, -550] }),
    after_won_2: picture('icon:bouquet', { stands: [-150, -540], size: 130, hidden: true }),
  },
});
