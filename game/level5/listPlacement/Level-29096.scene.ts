// What goes on first? Most people have an order, and one of them saves the world with his pants outside.
// What goes on first is under what goes on last.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';

export default rolePagesScene({
  id: 29096,
  name: '先穿哪件好',
  title: '按顺序穿好四个人',
  TimerNum: 200,
  levelType: '搞笑',
  loses: {},
  bubbles: { hero: { at: [-110, 200], voice: 'man' }, aunt: { at: [190, 130], tail: 'right', voice: 'oldWoman' } },
  lines: {
    win: ['hero', '我去拯救世界了'],
    win2: ['aunt', '等等，你内裤穿外面了'],
    win3: ['hero', '每次都来不及换了'],
  },
  pages: [
    {
      name: '赶早班的小伙',
      who: { role: 'man', wears: 'pyjamas', mood: 'sleepy' },
      voice: 'man',
      place: backdrop('bedroom'),
      asks: '还有三分钟出门，先穿哪件',
      refuses: '这不是我的，我室友的吧',
      thanks: '齐了，今天星期天',
      gifts: [
        {
          name: '衬衫',
          icon: 'shirtFront',
          says: '扣子错一位，不改了',
          worn: { wear: 'suit', color: 'white' },
          insteadOf: { wear: 'pyjamas' },
        },
        {
          name: '领带',
          icon: 'necktie',
          after: '衬衫',
          early: '光脖子打领带，像狗遛自己',
          worn: { icon: 'draw:necktie', at: 'chest', size: 90 },
        },
        {
          name: '西装',
          icon: 'suit',
          after: '领带',
          early: '西装一扣，里面就塞不进去了',
          worn: { wear: 'suit', color: 'navy' },
        },
        {
          name: '公文包',
          icon: 'icon:briefcase',
          says: '里面是拖鞋，脚上也是',
          worn: { icon: 'briefcase', at: 'handRight', size: 120 },
        },
      ],
    },
    {
      name: '宇航员',
      who: { role: 'woman', hair: 'short', wears: 'tshirt', color: 'white', mood: 'happy' },
      voice: 'woman',
      place: backdrop('garage'),
      asks: '五分钟后升空，穿错了不能回来换',
      refuses: '上天用不着这个',
      thanks: '都穿好了，哎，我想上厕所',
      cheers: { motion: 'scared', mood: 'worried' },
      gifts: [
        { name: '纸尿裤', icon: 'sanitaryPad', says: '别笑，六个小时呢', worn: { wear: 'shorts', color: 'white' } },
        {
          name: '航天服',
          icon: 'suit',
          after: '纸尿裤',
          early: '等等，最里面那件还没穿',
          worn: { wear: 'hoodie', color: 'grey' },
        },
        {
          name: '氧气瓶',
          icon: 'gasCylinder',
          after: '航天服',
          early: '背在睡衣上，勒得慌',
          worn: { icon: 'draw:gasCylinder', at: 'behind', size: 240 },
        },
        {
          name: '手套',
          icon: 'icon:gloves',
          after: '航天服',
          early: '戴上手套，拉链就拉不动了',
          worn: { icon: 'gloves', at: 'handRight', size: 90 },
        },
        {
          name: '头盔',
          icon: 'helmet',
          after: '氧气瓶',
          early: '没接氧气就戴，会晕',
          says: '鼻子痒，早说呀',
          worn: { icon: 'draw:helmet', at: 'head', size: 180, dy: 92 },
        },
      ],
    },
    {
      name: '骑士',
      who: { role: 'man', hair: 'long', wears: 'pyjamas', color: 'grey', mood: 'smug' },
      voice: 'man',
      place: backdrop('palace'),
      asks: '公主在等我，龙也在等我',
      refuses: '骑士不带这个上阵',
      thanks: '威风，就是上不去马',
      gifts: [
        { name: '棉毛裤', icon: 'shortLegs', says: '我娘说，铁的凉', worn: { wear: 'jeans', color: 'red' } },
        {
          name: '铁甲',
          icon: 'steelSheet',
          after: '棉毛裤',
          early: '贴肉穿铁，嘶，凉',
          worn: { wear: 'soldier', color: 'grey' },
        },
        {
          name: '铁帽',
          icon: 'pot',
          after: '铁甲',
          early: '先戴帽子，甲就套不下去了',
          worn: { icon: 'draw:pot', at: 'head', size: 150 },
        },
        { name: '宝剑', icon: 'sword', worn: { icon: 'draw:sword', at: 'handRight', size: 210 } },
        {
          name: '痒痒挠',
          icon: 'icon:fork-and-knife',
          after: '铁甲',
          early: '现在不痒，穿上就痒了',
          says: '后背，铁里面，够不着',
          worn: { icon: 'fork-and-knife', at: 'handLeft', size: 110 },
        },
      ],
    },
    {
      name: '飞侠叔叔',
      who: { role: 'father', wears: 'pyjamas', mood: 'worried' },
      voice: 'man',
      place: backdrop('washroom'),
      asks: '楼下喊救命，先穿哪件来着',
      refuses: '穿这个飞，会进风',
      gifts: [
        {
          name: '紧身衣',
          icon: 'stockings',
          says: '吸气，再吸，好了别呼',
          worn: { wear: 'soldier', color: 'sky' },
          insteadOf: { wear: 'pyjamas' },
        },
        {
          name: '红裤衩',
          icon: 'icon:briefs',
          after: '紧身衣',
          early: '裤衩先穿，那是普通人',
          worn: { wear: 'shorts', color: 'red' },
        },
        {
          name: '披风',
          icon: 'curtains',
          after: '紧身衣',
          early: '披风下面总得有点啥',
          worn: { look: 'cape', color: 'red' },
        },
        { name: '眼镜', icon: 'icon:glasses', says: '戴上，谁也认不出我', worn: { look: 'glasses' } },
        {
          name: '胶鞋',
          icon: 'icon:hiking-boot',
          says: '雨天救人，防滑',
          worn: { icon: 'hiking-boot', at: 'feet', size: 110 },
        },
      ],
    },
  ],
  finale: {
    sky: picture(backdrop('street')),
    heroSk: figure(
      person('father', {
        wears: 'soldier',
        color: 'sky',
        mood: 'smug',
        slots: {
          pants: { wear: 'shorts', color: 'red' },
          cape: { look: 'cape', color: 'red' },
          glasses: { look: 'glasses' },
        },
        acts: { animation: 'handsOnHips', at_win3: { motion: 'run', mood: 'shy' } },
      }),
      { at: [-120, -335], scale: 0.98 },
    ),
    auntSk: figure(person('oldWoman', { mood: 'shocked', acts: { animation: 'point' } }), {
      at: [190, -335],
      scale: 0.9,
    }),
  },
});
