// Two couples want a photo, and stand in the wrong order. It turns out to be the order they like best.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

const hidden = true;
const stands = (x: number) => ({ at: [x, -545], scale: 0.98 }) as const;

const redGirl = person('woman', {
  wears: 'sundress',
  color: 'red',
  hair: 'spiky',
  slots: {
    nv1liuhai: { hair: 'fringe', color: 'chestnut', hidden },
    nv1bixin: { icon: 'heart-hands', at: 'handRight', size: 110, dx: 14, dy: -30 },
  },
  acts: { xiao: { motion: 'wave', mood: 'joy', hides: ['nv1bixin'] }, rests: { motion: 'idle', hides: ['nv1bixin'] } },
});
const blueGirl = person('woman', {
  wears: 'sundress',
  color: 'blue',
  hair: 'ponytail',
  hairColor: 'black',
  slots: {
    nv2lianhong: { look: 'kissMark' },
    nv2bixin: { icon: 'shopping-bags', at: 'handLeft', size: 100 },
    guangjie: { icon: 'shopping-bags', at: 'handLeft', size: 100, hidden },
    nv2xiezi1: { shoes: 'sneakers', color: 'navy' },
    nv2xiezi2: { shoes: 'heels', color: 'pink', hidden },
    shoes: { shoes: 'none' },
  },
  acts: { xiao: { motion: 'wave', mood: 'joy', shows: ['guangjie'] } },
});
const blueBoy = person('man', {
  wears: 'hoodie',
  color: 'blue',
  slots: {
    nan1tou: { look: 'headphones', color: 'black' },
    nan1bixin: { icon: 'video-game', at: 'handLeft', size: 100 },
    nan1dadu: { icon: 'draw:snackBag', at: 'chest', size: 110, dy: 90, z: 63 },
    nan1xie2: { shoes: 'heels', color: 'pink' },
    nan1xie1: { shoes: 'sneakers', color: 'navy', hidden },
    shoes: { shoes: 'none' },
  },
  acts: {
    xiao: { motion: 'jump', mood: 'joy' },
    listens: { motion: 'idle', hides: ['nan1bixin'] },
    digests: { motion: 'idle' },
    listens_digests: { motion: 'idle', hides: ['nan1bixin', 'nan1dadu'] },
  },
});
const redBoy = person('man', {
  wears: 'suit',
  color: 'red',
  hairColor: 'brown',
  slots: {
    nan2lianhong: { look: 'catEarsHat', color: 'black' },
    nan2lingjie1: { icon: 'draw:rope', at: 'neck', size: 90, dy: 18 },
    nan2bixin: { icon: 'fishing-pole', at: 'handLeft', size: 150 },
    nan2tuimao: { look: 'beard', color: 'brown' },
    jiezheda: { icon: 'video-game', at: 'handLeft', size: 100, hidden },
  },
  acts: { xiao: { motion: 'nod', mood: 'joy', shows: ['jiezheda'] } },
});

export default groupPhotoScene({
  id: 26928,
  name: '情侣站错位了',
  title: '拍好情侣照',
  teller: 'oldMan',
  photo: '天生一对，买一送一',
  view: { at: [0, -150], width: 740 },
  voices: { p3: 'man', p4: 'man', p1: 'woman', p2: 'girl' },
  vain: {
    p2: { boy1: ['p2_talk', '我边上有人，跟红裙子换位置'] },
    before_8: { p2: ['p2_talk', '我不挪，让我男朋友过来'] },
  },
  lines: {
    '10001': ['', '拍情侣照，你们咋不像两对'],
    wish_1: ['p2_talk', '姐妹，你头发比我还激动'],
    wish_3: ['p3_talk', '我没亲过她，那是谁印的'],
    wish_9: ['p4_talk', '兄弟，喊你八遍了'],
    wish_11: ['p1_talk', '我让他打领结，他打了个啥'],
    wish_13: ['p1_talk', '我男朋友的下巴，好久没见了'],
    wish_7: ['p2_talk', '我这鞋，咋大了五码'],
    wish_8: ['p4_talk', '我女朋友身上，咋一股薯片味'],
    win: ['p1_talk', '拍完了，姐妹，逛街去'],
    win2: ['p3_talk', '兄弟，接着打'],
    win3: ['', '合着你们才是两对'],
  },
  people: {
    p3: figure(blueBoy, stands(-276)),
    p4: figure(redBoy, stands(-92)),
    p1: figure(redGirl, stands(92)),
    p2: figure(blueGirl, stands(276)),
  },
  faults: {
    p1_hair: {
      on: ['p1', 'hat', 0, -20],
      swipe: 'down',
      hides: 'hair',
      shows: 'nv1liuhai',
      tips: '下滑红裙女孩竖着的头发',
      says: '静电，这裙子十块钱买的',
    },
    p1_hand: {
      on: ['p1', 'handRight', 0, 20],
      swipe: 'left',
      hides: 'nv1bixin',
      acts: 'rests',
      tips: '左滑红裙女孩的比心',
      says: '比顺手了，平时都跟闺蜜比',
    },
    p2_face: {
      on: ['p2', 'face'],
      hides: 'nv2lianhong',
      tips: '点击蓝裙女孩脸上的口红印',
      says: '别误会，闺蜜亲的',
    },
    p2_hand: {
      on: ['p2', 'handLeft'],
      swipe: 'down',
      hides: 'nv2bixin',
      tips: '下滑蓝裙女孩的购物袋',
      says: '才逛了一半，就被喊来拍照',
    },
    p3_hand: {
      on: ['p3', 'handLeft'],
      swipe: 'down',
      hides: 'nan1bixin',
      acts: 'listens',
      tips: '下滑蓝衣男人的游戏机',
      says: '就差一关，拍完接着打',
    },
    p3_dz: {
      on: ['p3', 'belly'],
      hold: 1,
      hides: 'nan1dadu',
      acts: 'digests',
      tips: '长按蓝衣男人的薯片',
      says: '等会儿，吃完这片',
    },
    p3_shoe: {
      on: ['p3', 'feet'],
      onto: 'p2',
      hides: 'nan1xie2',
      shows: 'nan1xie1',
      takes: { p2: 'nv2xiezi1' },
      gives: { p2: 'nv2xiezi2' },
      tips: '拖动蓝衣男人的高跟鞋给蓝裙女孩',
      says: '难怪磨脚，出门穿错了',
    },
    boy1: {
      on: ['p3', 'body'],
      moves: true,
      onto: 'p1',
      clears: 'girl1',
      tips: '拖动穿蓝衣的男人到红裙女孩',
      says: '我说呢，兄弟老往我身上靠',
    },
    girl1: { on: ['p1', 'body'], moves: true, like: 'boy1', onto: 'p3', clears: 'boy1' },
    p3_face: {
      on: ['p3', 'face'],
      place: { size: [180, 130] },
      hold: 1,
      hides: 'nan1tou',
      tips: '长按蓝衣男人的耳机',
      says: '啊，你们刚才喊我了吗',
    },
    p4_head: {
      on: ['p4', 'hat'],
      swipe: 'right',
      hides: 'nan2lianhong',
      tips: '右滑红衣男人的猫耳朵',
      says: '她非让我戴，我也挺喜欢',
    },
    p4_bowtie: {
      on: ['p4', 'neck', 0, -20],
      hides: 'nan2lingjie1',
      tips: '点击红衣男人脖子上的绳子',
      says: '教程里说这叫领结',
    },
    p4_hand: {
      on: ['p4', 'handLeft', 0, 30],
      swipe: 'down',
      hides: 'nan2bixin',
      tips: '下滑红衣男人的鱼竿',
      says: '钓了一早上，就钓到个女朋友',
    },
    p2_tixudao_box: {
      on: ['p2', 'feet', -40, -5],
      thing: 'icon:handbag',
      place: { size: 100 },
      swipe: 'up',
      opens: 'p2_tixudao',
    },
    p2_tixudao: {
      on: ['p2', 'feet', -40, -5],
      thing: 'shaver',
      place: { size: 100, hidden },
      onto: 'p4',
      takes: { p4: 'nan2tuimao' },
      tips: '上滑地上的包，|拖动剃须刀给红衣男人',
      says: ['p4_talk', '留了仨月，就为了今天刮'],
    },
  },
  game: {
    park: picture(backdrop('park')),
  },
});
