// Three friends have been hired for an advertisement and make themselves up for it. They are the ones before the cream.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

const hidden = true;

const left = person('woman', {
  wears: 'blouseAndSkirt',
  color: 'pink',
  hair: 'bob',
  slots: {
    face: { face: 'cry' },
    zuobiaoqing: { face: 'happy', hidden },
    zuodoudou: { look: 'spots', color: 'red' },
    juanfaqi: { look: 'curlersHat', color: 'purple' },
    zuodaizi2: { icon: 'handbag', at: 'handLeft', size: 110, dx: 14, hidden },
  },
  acts: { qi: { motion: 'handsOnHips', mood: 'angry' } },
});
const middle = person('woman', {
  wears: 'evening',
  color: 'teal',
  hair: 'long',
  hairColor: 'black',
  slots: {
    heiyanquan: { look: 'eyeBags' },
    baizui: { look: 'lipstick', color: 'white' },
    zhongkouhong: { look: 'lipstick', color: 'red', hidden },
    mianmo: { look: 'monobrow' },
    zhongdaizi1: { icon: 'handbag', at: 'handLeft', size: 110 },
    naicha: { icon: 'bubble-tea', at: 'handRight', size: 95 },
  },
  acts: { jing: { motion: 'scared', mood: 'shocked' } },
});
const right = person('woman', {
  wears: 'sundress',
  color: 'orange',
  shoes: 'none',
  slots: {
    hair: { hair: 'tangled', color: 'chestnut' },
    youtoufa: { hair: 'wavy', color: 'chestnut', hidden },
    lianhong: { look: 'facePaint' },
    yachicai: { look: 'leafOnTeeth' },
    tuoxie: { icon: 'draw:slippers', at: 'feet', size: 120, dy: 26 },
    gaogen: { shoes: 'heels', color: 'orange', hidden },
  },
  acts: { ku: { motion: 'cry', mood: 'cry' } },
});

export default groupPhotoScene({
  id: 26528,
  name: '补完妆再开拍',
  title: '补好妆拍广告',
  teller: 'man',
  photo: '使用前',
  view: { at: [0, -150], width: 740 },
  voices: { p1: 'girl', p2: 'woman', p3: 'girl' },
  vain: { gao: ['', '面霜别碰，那是给别人用的'] },
  lines: {
    '10001': ['p2_talk', '拍面霜广告，都给我美起来'],
    wish_6: ['p1_talk', '我的包呢，刚才还拎着'],
    wish_12: ['p2_talk', '谁从澡堂来的，走路啪嗒啪嗒'],
    win: ['', '谁让你们补妆的'],
    win2: ['', '你们仨演的是使用前'],
    win3: ['p2_talk', '难怪来的路上不让洗脸'],
  },
  people: {
    p1: figure(left, { at: [-232, -555], scale: 1.12 }),
    p2: figure(middle, { at: [0, -535], scale: 1.12 }),
    p3: figure(right, { at: [232, -555], scale: 1.12 }),
  },
  faults: {
    p1_face: {
      on: ['p1', 'face', 0, 16],
      hides: 'face',
      shows: 'zuobiaoqing',
      tips: '点击左边女孩的哭脸',
      says: '没哭，睫毛胶辣眼睛',
    },
    p1_dd: {
      on: ['p1', 'face', 0, -40],
      place: { size: [130, 70] },
      hides: 'zuodoudou',
      tips: '点击左边女孩脸上的红点',
      says: '番茄酱溅的，导演不让洗脸',
    },
    p1_hair: {
      on: ['p1', 'hat'],
      swipe: 'up',
      hides: 'juanfaqi',
      tips: '上滑左边女孩的卷发筒',
      says: '我说今天头怎么这么沉',
    },
    p2_mouth: {
      on: ['p2', 'face', 0, -41],
      place: { size: [130, 64] },
      hold: 1,
      hides: 'baizui',
      shows: 'zhongkouhong',
      tips: '长按中间女孩的嘴',
      says: '抿一抿，气色就来了',
    },
    p2_eyes: {
      on: ['p2', 'face', 0, 4],
      place: { size: [130, 64] },
      swipe: 'right',
      hides: 'heiyanquan',
      tips: '右滑中间女孩的黑眼圈',
      says: '导演让我熬夜，我一集一圈',
    },
    p2_dz: {
      on: ['p2', 'handLeft'],
      hides: 'zhongdaizi1',
      gives: { p1: 'zuodaizi2' },
      tips: '点击中间女孩的包',
      says: ['p1_talk', '这包是我的，拎顺手了吧'],
    },
    p2_brow: {
      on: ['p2', 'face', 0, 48],
      place: { size: [130, 64] },
      swipe: 'left',
      hides: 'mianmo',
      tips: '左滑中间女孩的眉毛',
      says: '眉毛中间，得留条路',
    },
    p2_hand: {
      on: ['p2', 'handRight'],
      swipe: 'down',
      hides: 'naicha',
      tips: '下滑中间女孩的奶茶',
      says: '先藏好，拍完我接着喝',
    },
    p3_hair: {
      on: ['p3', 'hat'],
      swipe: 'up',
      hides: 'hair',
      shows: 'youtoufa',
      tips: '上滑右边女孩的乱头发',
      says: '导演说别梳头，他懂什么美',
    },
    p3_face: {
      on: ['p3', 'face', 0, 16],
      hold: 1,
      hides: 'lianhong',
      tips: '长按右边女孩的红脸',
      says: '腮红打多了，像年画',
    },
    p3_teeth: {
      on: ['p3', 'face', 0, -44],
      place: { size: [130, 64] },
      swipe: 'right',
      hides: 'yachicai',
      tips: '右滑右边女孩牙上的菜叶',
      says: '中午的韭菜，还挺新鲜',
    },
    p3_shoe: {
      on: ['p3', 'feet'],
      swipe: 'down',
      hides: 'tuoxie',
      shows: 'gaogen',
      tips: '下滑右边女孩的拖鞋',
      says: '拍脸的广告，脚也不能输',
    },
  },
  game: {
    studio: picture(backdrop('washroom')),
    jia: picture('wallShelf', { at: [-90, 95], size: 190 }),
    gao: picture('creamJar', { at: [-90, 150], size: 130 }),
  },
});
