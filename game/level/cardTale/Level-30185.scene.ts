// She goes out for a bottle of soy sauce, past eight sellers and their tricks, and beats each with his own. At home somebody asks for the soy sauce.

import { person } from '../../../art/index.ts';
import { type Actor, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { carried, makeOverScene, together } from '../sceneScore/makeOver.scene.ts';

const hidden = true;
const acts = {
  daiji: { motion: 'talk', mood: 'happy' },
  shu: { motion: 'scared', mood: 'shocked' },
  ying: { motion: 'laugh', mood: 'smug' },
} as const;

const her = person('mother', {
  color: 'green',
  slots: {
    qian: { icon: 'draw:banknotes', at: 'handLeft', size: 76 },
    xie: { shoes: 'slippers', color: 'pink' },
  },
  acts: {
    daiji: { motion: 'idle', mood: 'neutral' },
    hao: { motion: 'handsOnHips', mood: 'smug' },
    huai: { motion: 'cry', mood: 'cry' },
    leng: { motion: 'still', mood: 'shocked' },
  },
});
const him = person('father', {
  mood: 'neutral',
  slots: { wei: { wear: 'apron' }, chan: { icon: 'draw:spatula', at: 'handRight', size: 120 } },
  acts: { daiji: { motion: 'idle', mood: 'happy' }, zou: { motion: 'thumbsUp', mood: 'smug' } },
});

/** A seller behind his counter, which says what he has to offer. */
const stand = (step: number, place: Parameters<typeof backdrop>[0], who: Actor, sign: string, more: Items = {}) =>
  group(
    {
      [`di${step}`]: picture(backdrop(place)),
      [`ren${step}`]: figure(who, { at: [190, -370], scale: 1 }),
      [`tai${step}`]: picture('counter', { stands: [190, -420], size: 340 }),
      [`pai${step}`]: words(sign, { letters: 40, color: '#ffffff', rim: '#c02a44' }, { at: [190, -345] }),
      ...more,
    },
    { hidden: step > 1 },
  );

export default makeOverScene({
  id: 30185,
  name: '八关都是套路',
  title: '躲过八个套路去买酱油',
  loses: { at: 1 },
  levelType: '动脑',
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [0, 10], width: 740 },
  bubbles: {
    nv_talk: { at: [-170, 186], voice: 'woman' },
    mai_talk: { at: [172, 186], tail: 'right', voice: 'man' },
    fu_talk: { at: [172, 186], tail: 'right', voice: 'man' },
  },
  vain: { jiuxie: ['mai_talk', '那只呀，我帮您扔，扔了'] },
  lines: {
    '10001': ['nv_talk', '菜下锅了，我去买瓶酱油'],
    '10002': ['nv_talk', '就带了十块，谁也别想骗走'],
    win: ['fu_talk', '回来啦，酱油呢'],
    win2: ['nv_talk', '光顾着赢了，忘买了'],
    win3: ['fu_talk', '我去吧，我从来不上当'],
    lose: ['mai_talk', '谢谢惠顾，下次再来'],
    lose2: ['nv_talk', '十块钱没了，酱油还没影呢'],
  },
  steps: [
    {
      asks: ['mai_talk', '免费试吃，不买没关系'],
      cards: {
        fanhe: ['饭盒', 'icon:bento-box', '谢谢，晚饭也有了'],
        qianbao: ['钱包', 'wallet', '吃人嘴软，来十斤吧'],
        shui: ['矿泉水', 'waterBottle', '齁死了，水还卖十块一瓶'],
      },
    },
    {
      asks: ['mai_talk', '衣服第二件不要钱'],
      cards: {
        dierjian: ['第二件', 'icon:t-shirt', '第一件不要，给我拿第二件'],
        liangjian: ['买两件', together('icon:t-shirt', 'icon:t-shirt'), '白送一件，我赚大了'],
        yixiang: ['买一箱', 'carton', '买得越多，送得越多'],
      },
    },
    {
      asks: ['mai_talk', '手机扫个码，送鸡蛋'],
      cards: {
        zuoji: ['座机', 'icon:telephone', '扫吧，扫得上算你厉害'],
        shouji: ['新手机', 'phone', '装了八个软件，鸡蛋呢'],
        zhengjian: ['身份证', 'icon:identification-card', '蛋没拿到，多了张会员卡'],
      },
    },
    {
      asks: ['mai_talk', '健身办卡，三年的最划算'],
      cards: {
        bandeng: ['小板凳', 'stool', '你练吧，我坐这看会了就走'],
        yundong: ['运动鞋', 'icon:running-shoe', '办，从明天开始天天来'],
        yaling: ['哑铃', 'dumbbell', '卡是举起来了，它没有'],
      },
    },
    {
      asks: ['mai_talk', '您中了一百万，先交十块手续费'],
      cards: {
        jiandao: ['剪刀', 'icon:scissors', '从一百万里剪十块，剩下给我'],
        lihua: ['彩带', 'icon:party-popper', '交了交了，我先庆祝一下'],
        shizi: ['笔', 'icon:pen', '签哪，这个也签，那个也签'],
      },
    },
    {
      asks: ['mai_talk', '只剩三分钟，钟一响就涨价'],
      cards: {
        luosi: ['螺丝刀', 'icon:screwdriver', '电池拆了，咱慢慢聊'],
        paoxie: ['滑板', 'icon:skateboard', '快快快，给我留一个'],
        naozhong: ['闹钟', 'icon:alarm-clock', '两个一起响，我更慌了'],
      },
    },
    {
      asks: ['mai_talk', '老板跑了，最后一天，全卖十块'],
      cards: {
        zhaopian: ['去年的照片', 'photo', '去年今天，你也是最后一天'],
        shoupa: ['手帕', 'handkerchief', '太可怜了，我帮你买一个'],
        xiangzi: ['行李箱', 'suitcase', '装满，替你们老板出口气'],
      },
    },
    {
      asks: ['mai_talk', '新鞋随便试，旧鞋我帮您收了'],
      tips: '拖动柜台边的拖鞋给女人',
      hides: ['xie'],
      cards: {
        gaogen: ['高跟鞋', 'highHeel', '穿上了，脱下来要十块', { shoes: 'heels', color: 'red' }],
        xuezi: ['靴子', 'icon:womans-boot', '真暖和，就是钱包凉了', { shoes: 'boots', color: 'brown' }],
        pixie: ['皮鞋', 'icon:mans-shoe', '大三码，能再站一个人', { shoes: 'loafers', color: 'black' }],
      },
      deed: ['还是旧鞋懂我，回家', { shoes: 'slippers', color: 'pink' }],
    },
  ],
  cues: {
    ask: { nv: 'daiji' },
    right: { nv: 'hao' },
    wrong: { nv: 'huai' },
    fanhe: { ren1: 'shu' },
    dierjian: { ren2: 'shu' },
    zuoji: { ren3: 'shu' },
    bandeng: { ren4: 'shu' },
    jiandao: { ren5: 'shu' },
    luosi: { ren6: 'shu' },
    zhaopian: { ren7: 'shu' },
    scene8: { jiuxie: true },
    did8: { ren8: 'shu' },
    win: { jia: true, nv: 'daiji' },
    win2: { nv: 'leng' },
    win3: { fu: 'zou' },
  },
  game: {
    scene1: stand(1, 'shop', person('maid', { acts }), '试吃'),
    scene2: stand(2, 'street', person('boss', { acts, color: 'purple' }), '第二件免费'),
    scene3: stand(3, 'park', person('clerk', { acts }), '扫码送蛋'),
    scene4: stand(4, 'gym', person('athlete', { acts }), '办卡'),
    scene5: stand(5, 'stage', person('man', { acts, wears: 'suit', color: 'red', hair: 'slick' }), '一百万'),
    scene6: stand(
      6,
      'office',
      person('man', { acts, hair: 'balding', color: 'orange', slots: { h: { look: 'headphones' } } }),
      '最后三分钟',
      { zhong: picture('icon:alarm-clock', { stands: [70, -278], size: 84 }) },
    ),
    scene7: stand(7, 'garage', person('worker', { acts, slots: { l: { look: 'tears' } } }), '最后一天'),
    scene8: stand(8, 'shop', person('man', { acts, hair: 'curly', wears: 'cardigan', color: 'teal' }), '随便试'),
    jia: group(
      { chufang: picture(backdrop('kitchen', 'evening')), fu: figure(him, { at: [190, -400], scale: 1.02 }) },
      { hidden },
    ),
    nv: figure(her, { at: [-170, -400], scale: 1.02 }),
  },
  boxes: { jiuxie: carried('slippers', { at: [10, -385], size: 110, hidden }) },
});
