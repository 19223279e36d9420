// Two couples pose, one in white and one in red, and nothing goes with anything. They end up made for each other, and are paid by the hour.

import { person } from '../../../art/index.ts';
import { backdrop, component, figure, picture } from '../../../workshop/kit/index.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

const hidden = true;
const SCALE = 0.94;
const stands = (x: number) => ({ at: [x, -540], scale: SCALE }) as const;

const inWhite = person('groom', {
  color: 'white',
  slots: {
    face: { face: 'asleep' },
    zhengyan: { face: 'happy', hidden },
    guanmao: { look: 'officialHat' },
    limao: { look: 'topHat', hidden },
    shoes: { shoes: 'slippers', color: 'pink' },
    pixie: { shoes: 'loafers', color: 'black', hidden },
  },
});
const inRed = person('official', {
  color: 'red',
  mood: 'happy',
  slots: {
    hat: { look: 'topHat' },
    guanmao: { look: 'officialHat', hidden },
    shouji: { icon: 'mobile-phone', at: 'handLeft', size: 95 },
  },
});
const herInRed = person('consort', {
  color: 'red',
  slots: {
    face: { face: 'cry' },
    xiao: { face: 'joy', hidden },
    hua: { icon: 'bouquet', at: 'handLeft', size: 115 },
    shan: { icon: 'folding-hand-fan', at: 'handLeft', size: 105, hidden },
  },
});
const herInWhite = person('bride', {
  slots: {
    shan: { icon: 'folding-hand-fan', at: 'handLeft', size: 105 },
    hua: { icon: 'bouquet', at: 'handRight', size: 115, hidden },
  },
});

export default groupPhotoScene({
  id: 29443,
  name: '新郎新娘配错了',
  title: '让两对新人都般配',
  teller: 'woman',
  photo: '天生一对，两对八折',
  view: { at: [0, -138], width: 740 },
  voices: { bai: 'man', hongniang: 'woman', hong: 'man', bainiang: 'woman' },
  vain: { bai: ['bai_talk', '我站哪都行，我站哪都帅'], hong: ['hong_talk', '我就想找个穿红的站一块儿'] },
  lines: {
    start: ['', '红的配红的，白的配白的'],
    not_8: ['hongniang_talk', '别急着拉我，先把别的弄整齐'],
    win: ['hong_talk', '真般配，咱俩啥时候领的证'],
    win2: ['hongniang_talk', '领什么证，领工资，我是模特'],
    win3: ['hong_talk', '巧了，我也是按小时算的'],
  },
  people: {
    bai: figure(inWhite, stands(-280)),
    hongniang: figure(herInRed, stands(-95)),
    hong: figure(inRed, stands(92)),
    bainiang: figure(herInWhite, stands(272)),
  },
  faults: {
    maozi: {
      on: ['hong', 'hat'],
      inHand: 'icon:top-hat',
      onto: 'bai',
      hides: 'hat',
      shows: 'guanmao',
      takes: { bai: 'guanmao' },
      gives: { bai: 'limao' },
      tips: '拖动红新郎的高礼帽给白新郎',
      says: '换过来了，刚才像个变魔术的县太爷',
    },
    yanjing: {
      on: ['bai', 'face'],
      hides: 'face',
      shows: 'zhengyan',
      tips: '点击白新郎闭着的眼睛',
      says: '没睡，我在酝酿感情',
    },
    tuoxie: {
      on: ['bai', 'feet'],
      swipe: 'down',
      hides: 'shoes',
      shows: 'pixie',
      tips: '下滑白新郎的拖鞋',
      says: '以为只拍上半身呢',
    },
    shouji: {
      on: ['hong', 'handLeft'],
      swipe: 'up',
      hides: 'shouji',
      tips: '上滑红新郎的手机',
      says: '古代人先不回消息了',
    },
    huashu: {
      on: ['hongniang', 'handLeft'],
      inHand: 'icon:bouquet',
      onto: 'bainiang',
      hides: 'hua',
      gives: { bainiang: 'hua' },
      tips: '拖动红新娘的捧花给白新娘',
      says: '拿走，我对花过敏',
    },
    shanzi: {
      on: ['bainiang', 'handLeft'],
      inHand: 'icon:folding-hand-fan',
      onto: 'hongniang',
      hides: 'shan',
      gives: { hongniang: 'shan' },
      tips: '拖动白新娘的扇子给红新娘',
      says: '还你，我扇了半天，头纱都飞了',
    },
    kulian: {
      on: ['hongniang', 'face'],
      swipe: 'right',
      hides: 'face',
      shows: 'xiao',
      tips: '右滑红新娘的哭脸',
      says: '我没哭，我是没吃早饭',
    },
    zhanwei: {
      on: ['hongniang', 'body'],
      moves: true,
      onto: 'hong',
      after: 'all',
      tips: '最后拖动红新娘给红新郎',
      says: '这下红的一对，白的一对',
    },
  },
  game: {
    hall: picture(backdrop('wedding')),
    qiqiu: picture('icon:balloon', {
      at: [-300, 250],
      size: 110,
      has: [component('NodeAnimation', { motion: 'float' })],
    }),
  },
});
