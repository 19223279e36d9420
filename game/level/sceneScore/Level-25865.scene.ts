// A vampire lady has a date by daylight, and asks what to eat so that nobody notices. He is a mosquito, and asked the same.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene } from './makeOver.scene.ts';

const hidden = true;

const lady = person('woman', {
  skin: 'pale',
  hair: 'long',
  wears: 'evening',
  color: 'black',
  mood: 'worried',
  slots: {
    cape: { look: 'cape', color: 'wine' },
    fangs: { look: 'fangs' },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    hao: { motion: 'eat', mood: 'happy' },
    huai: { motion: 'eat', mood: 'disgusted' },
    xi: { motion: 'happy', mood: 'love' },
    ku: { motion: 'coverEyes', mood: 'cry' },
  },
});
const mosquito = person('clerk', {
  build: 'slim',
  slots: {
    wings: { look: 'wings' },
    nose: { icon: 'draw:nail', at: 'face', size: 90, dy: 34, z: 99 },
    flowers: { icon: 'bouquet', at: 'handLeft', size: 110 },
  },
  acts: {
    animation: { motion: 'wave', mood: 'shy' },
    xi: { motion: 'give', mood: 'love' },
    pao: { motion: 'scared', mood: 'shocked' },
  },
});

export default makeOverScene({
  id: 25865,
  name: '约会前吃什么',
  title: '帮吸血鬼吃出一张活人脸',
  levelType: '变美',
  who: 'nv1',
  speaks: 'nv_talk',
  view: { at: [0, -110], width: 740 },
  bubbles: {
    nv_talk: { at: [-10, 110], voice: 'woman' },
    nan_talk: { at: [255, 90], tail: 'right', voice: 'man' },
  },
  lines: {
    '10001': ['nv_talk', '网友约我晒太阳，我是吸血鬼'],
    '10002': ['nv_talk', '吃点啥，才能像个活人'],
    win: ['nan_talk', '你气色真好，我都有点饿了'],
    win2: ['nv_talk', '你的嘴怎么这么尖'],
    win3: ['nan_talk', '巧了，我也是吃那个的'],
    lose: ['nan_talk', '你咋看着比我还饿'],
    lose2: ['nv_talk', '别飞呀，我就闻一下'],
  },
  steps: [
    {
      asks: '脸三百年没红过，吃啥补补',
      cards: {
        fanqie: ['番茄', 'icon:tomato', '脸红了，番茄说它替我害羞', { look: 'makeup' }],
        doufu: ['豆腐', 'tofu', '更白了，现在能当墙', { icon: 'draw:tofu', at: 'head', size: 70 }],
        bingkuai: ['冰块', 'icon:ice', '又冷又白，像刚从柜里出来', { icon: 'draw:icicle', at: 'head', size: 70 }],
      },
    },
    {
      asks: '牙太尖了，一笑就露馅',
      hides: ['fangs'],
      cards: {
        huluobo: ['胡萝卜', 'icon:carrot', '啃了三斤，牙磨平了'],
        ruantang: [
          '软糖',
          'icon:candy',
          '牙粘住了，唔唔唔',
          [{ look: 'fangs' }, { icon: 'candy', at: 'face', size: 50, dy: 34, z: 99 }],
        ],
        niupai: ['带血牛排', 'icon:cut-of-meat', '牙更长了，它一高兴就长', { look: 'fangs' }],
      },
    },
    {
      asks: '嘴里一股老棺材味，咋办',
      cards: {
        bohe: [
          '薄荷',
          'icon:herb',
          '呼，棺材里吹来一阵春风',
          { icon: 'herb', at: 'face', size: 44, dx: 30, dy: 34, z: 99 },
        ],
        dasuan: ['大蒜', 'icon:garlic', '烫烫烫，我跟它有仇', { icon: 'garlic', at: 'face', size: 60, dy: 34, z: 99 }],
        liulian: ['榴莲', 'durian', '这下棺材先搬走了', { icon: 'draw:durian', at: 'handLeft', size: 90 }],
      },
    },
    {
      asks: '手冰凉，一握手他就知道了',
      cards: {
        jiangtang: [
          '姜汤',
          'icon:teacup-without-handle',
          '手热了，三百年头一回出汗',
          { icon: 'teacup-without-handle', at: 'handRight', size: 80 },
        ],
        bingqilin: [
          '冰淇淋',
          'icon:soft-ice-cream',
          '好吃，就是手掉渣了',
          { icon: 'soft-ice-cream', at: 'handRight', size: 90 },
        ],
        liangfen: [
          '冰西瓜',
          'icon:watermelon',
          '红是红，越吃越哆嗦',
          { icon: 'watermelon', at: 'handRight', size: 90 },
        ],
      },
    },
    {
      asks: '白天睡不着，黑眼圈怎么消',
      cards: {
        huanggua: ['黄瓜', 'icon:cucumber', '吃一半贴一半，眼睛透亮', { face: 'happy' }],
        kafei: ['咖啡', 'icon:hot-beverage', '更睡不着了，再熬三百年', { look: 'eyeMask' }],
        zhuye: ['竹子', 'bamboo', '现在动物园想约我', { icon: 'panda', at: 'face', size: 170, z: 98 }],
      },
    },
    {
      asks: '披风太吓人，得配点颜色',
      hides: ['cape'],
      cards: {
        caomei: ['彩虹糖', 'icon:lollipop', '吃完披风就开花了', { look: 'scarf', color: 'pink' }],
        mozhiyu: ['墨鱼', 'icon:squid', '吐了我一身，更黑了', { look: 'cape', color: 'black' }],
        bianfu: ['炸翅', 'icon:poultry-leg', '长翅膀了，我想倒着挂', { look: 'wings' }],
      },
    },
    {
      asks: '太阳出来了，吃啥能不冒烟',
      cards: {
        mogu: [
          '大蘑菇',
          'icon:mushroom',
          '头上撑了把伞，还挺时髦',
          { icon: 'umbrella', at: 'head', size: 190, dy: 44 },
        ],
        kuihua: ['葵花籽', 'icon:sunflower', '我的脸老跟着太阳转', { icon: 'sunflower', at: 'head', size: 120 }],
        lajiao: ['辣椒', 'icon:hot-pepper', '还没出门，我先冒烟了', { icon: 'fire', at: 'head', size: 90 }],
      },
    },
  ],
  cues: {
    right: { nv1: 'hao' },
    wrong: { nv1: 'huai' },
    ask: { nv1: 'animation' },
    win: { nan1: true, nv1: 'xi' },
    win3: { nan1: 'xi' },
    lose: { nan1: true, nv1: 'ku' },
    lose2: { nan1: 'pao' },
  },
  game: {
    castle: picture(backdrop('livingRoom', 'evening')),
    bat: picture('icon:bat', { at: [-250, 230], size: 90 }),
    box: picture('coffin', { stands: [-255, -330], size: 130 }),
    nv1: figure(lady, { at: [-20, -440], scale: 0.92 }),
    nan1: figure(mosquito, { at: [250, -440], scale: 0.82, hidden }),
    lamp: picture(drawProp('floorLamp'), { stands: [110, -330], size: 70 }),
  },
});
