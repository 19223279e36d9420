// Eight old heroes arm themselves once more, for the place where they dance. The enemy is nine years old, and joins in.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';

const square = backdrop('park');
const evening = backdrop('park', 'evening');

export default rolePagesScene({
  id: 28691,
  name: '八位英雄缺兵器',
  title: '给八位老英雄配兵器',
  TimerNum: 200,
  levelType: '暖心',
  loses: {},
  bubbles: { youth: { at: [190, 80], tail: 'right', voice: 'boy' }, general: { at: [-130, 150], voice: 'oldWoman' } },
  lines: {
    start: ['who1', '有人占了咱的广场，集合'],
    win: ['youth', '奶奶，这块地我们滑板队要用'],
    win2: ['general', '行，那你们伴舞'],
  },
  pages: [
    {
      name: '领舞的奶奶',
      who: { role: 'oldWoman', wears: 'modern', color: 'red', mood: 'angry' },
      voice: 'oldWoman',
      place: square,
      asks: '我是主帅，要红的，要响的',
      refuses: '这个镇不住广场',
      thanks: '音乐一响，三条街都得踩点',
      gifts: [
        { name: '大音响', icon: 'loudspeaker', lies: { stands: [140, -335], size: 150 } },
        { name: '红绸子', icon: 'ribbon', worn: { look: 'sash' } },
        { name: '小红旗', icon: 'icon:triangular-flag', worn: { icon: 'triangular-flag', at: 'handLeft', size: 120 } },
        {
          name: '话筒',
          icon: 'icon:microphone',
          says: '喂，喂，前进',
          worn: { icon: 'microphone', at: 'handRight', size: 100 },
        },
      ],
    },
    {
      name: '钓鱼的爷爷',
      who: { role: 'oldMan', wears: 'overalls', mood: 'bored' },
      voice: 'oldMan',
      place: backdrop('lake'),
      asks: '我守左翼，家伙都是河边那套',
      refuses: '鱼不认这个',
      thanks: '敌人咬钩了，是我孙子的书包',
      gifts: [
        { name: '鱼竿', icon: 'fishingRod', worn: { icon: 'draw:fishingRod', at: 'handRight', size: 250 } },
        { name: '草帽', icon: 'icon:womans-hat', worn: { look: 'strawHat' } },
        { name: '鱼桶', icon: 'icon:bucket', lies: { stands: [120, -335], size: 110 } },
        {
          name: '一团鱼饵',
          icon: 'baitBall',
          says: '闻着臭，敌人自己退',
          worn: { icon: 'draw:baitBall', at: 'handLeft', size: 70 },
        },
      ],
    },
    {
      name: '买菜的奶奶',
      who: { role: 'oldWoman', hair: 'curly', hairColor: 'grey', mood: 'smug' },
      voice: 'oldWoman',
      place: backdrop('shop'),
      asks: '我管粮草，早市回来什么都有',
      refuses: '菜场不卖这个',
      thanks: '大葱在手，砍价无敌',
      gifts: [
        { name: '编织袋', icon: 'wovenBag', worn: { icon: 'draw:wovenBag', at: 'handLeft', size: 130 } },
        { name: '大葱', icon: 'springOnion', worn: { icon: 'draw:springOnion', at: 'handRight', size: 170 } },
        { name: '鸡蛋', icon: 'icon:egg', worn: { icon: 'egg', at: 'chest', size: 60 } },
        { name: '白菜', icon: 'greens', says: '盾牌，一块五一斤', lies: { stands: [130, -335], size: 120 } },
      ],
    },
    {
      name: '遛鸟的爷爷',
      who: { role: 'oldMan', wears: 'robe', color: 'grey', mood: 'neutral' },
      voice: 'oldMan',
      place: evening,
      asks: '我带空军，手里还得盘点啥',
      refuses: '鸟都不看它一眼',
      thanks: '空军起飞了，空军，空军飞走了',
      gifts: [
        { name: '鸟笼', icon: 'birdcage', worn: { icon: 'draw:birdcage', at: 'handRight', size: 150 } },
        { name: '核桃', icon: 'walnut', worn: { icon: 'draw:walnut', at: 'handLeft', size: 70 } },
        { name: '收音机', icon: 'icon:radio', worn: { icon: 'radio', at: 'chest', size: 80 } },
        { name: '小鸟', icon: 'icon:bird', says: '它会说，吃了吗您', worn: { icon: 'bird', at: 'head', size: 90 } },
      ],
    },
    {
      name: '拍照的阿姨',
      who: { role: 'woman', hair: 'curly', wears: 'sundress', color: 'purple', mood: 'happy' },
      voice: 'woman',
      place: backdrop('seaside'),
      asks: '我负责宣传，上镜的都给我',
      refuses: '这个进镜头显老',
      thanks: '敌人太好看，先合个影',
      gifts: [
        { name: '丝巾', icon: 'icon:scarf', worn: { look: 'scarf' } },
        { name: '墨镜', icon: 'icon:sunglasses', worn: { look: 'sunglasses' } },
        { name: '自拍杆', icon: 'selfieStick', worn: { icon: 'draw:selfieStick', at: 'handRight', size: 200 } },
        {
          name: '假花',
          icon: 'icon:bouquet',
          says: '塑料的，开了六年',
          worn: { icon: 'bouquet', at: 'handLeft', size: 110 },
        },
      ],
    },
    {
      name: '喝茶的爷爷',
      who: { role: 'oldMan', hair: 'balding', mood: 'sleepy', slots: { glasses: { look: 'glasses' } } },
      voice: 'oldMan',
      place: square,
      asks: '我是军师，坐着指挥，慢慢喝',
      refuses: '泡不开，坐不住',
      thanks: '计策有了，先等茶凉',
      gifts: [
        { name: '藤椅', icon: 'armchair', lies: { stands: [150, -335], size: 190 } },
        { name: '保温杯', icon: 'thermos', worn: { icon: 'draw:thermos', at: 'handRight', size: 110 } },
        { name: '报纸', icon: 'icon:newspaper', worn: { icon: 'newspaper', at: 'handLeft', size: 100 } },
        {
          name: '蒲扇',
          icon: 'icon:folding-hand-fan',
          says: '羽扇没有，这个也出风',
          worn: { icon: 'folding-hand-fan', at: 'chest', size: 110 },
        },
      ],
    },
    {
      name: '打太极的奶奶',
      who: { role: 'oldWoman', wears: 'robe', color: 'white', mood: 'neutral' },
      voice: 'oldWoman',
      place: backdrop('meadow'),
      asks: '我打头阵，一招要二十分钟',
      refuses: '快了，太快了',
      thanks: '剑出一半，敌人放学了',
      gifts: [
        { name: '木剑', icon: 'sword', worn: { icon: 'draw:sword', at: 'handRight', size: 190 } },
        { name: '布鞋', icon: 'slippers', worn: { icon: 'draw:slippers', at: 'feet', size: 100 } },
        { name: '瑜伽垫', icon: 'yogaMat', says: '打累了，躺着也算一招', lies: { stands: [150, -335], size: 150 } },
      ],
    },
    {
      name: '带孙子的爷爷',
      who: { role: 'oldMan', mood: 'worried', slots: { child: { icon: 'baby', at: 'handLeft', size: 100 } } },
      voice: 'oldMan',
      place: evening,
      asks: '我也参战，就是他得喝奶，得哄',
      refuses: '他不要，他扔了',
      thanks: '他睡了，都别打了，小点声',
      gifts: [
        { name: '奶瓶', icon: 'icon:baby-bottle', worn: { icon: 'baby-bottle', at: 'handRight', size: 90 } },
        { name: '拨浪鼓', icon: 'icon:drum', worn: { icon: 'drum', at: 'chest', size: 80 } },
        { name: '小推车', icon: 'wheelbarrow', says: '战车，限重二十斤', lies: { stands: [150, -335], size: 190 } },
      ],
    },
  ],
  finale: {
    plaza: picture(backdrop('street', 'evening')),
    generalSk: figure(
      person('oldWoman', {
        wears: 'modern',
        color: 'red',
        mood: 'smug',
        slots: { fan: { icon: 'folding-hand-fan', at: 'handRight', size: 140 } },
        acts: { at_win2: { motion: 'dance', mood: 'joy' } },
      }),
      { at: [-140, -335], scale: 0.95 },
    ),
    youthSk: figure(
      person('boy', {
        mood: 'smug',
        slots: { board: { icon: 'skateboard', at: 'handLeft', size: 130 } },
        acts: { at_win2: { motion: 'dance', mood: 'shocked' } },
      }),
      { at: [190, -335], scale: 0.95 },
    ),
  },
});
