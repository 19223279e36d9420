// Ten actors from five films have hung their costumes on one rail, and each wears a piece of somebody else. The audience liked it.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';

export default rolePagesScene({
  id: 29183,
  name: '戏服穿串了',
  title: '给十位演员换回戏服',
  levelType: '变美',
  loses: { at: 5, back: 'mistake' },
  bubbles: {
    boss: { at: [250, 215], tail: 'right', voice: 'man' },
    general: { at: [-130, 220], voice: 'man' },
    fan: { at: [190, 110], tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['boss', '谁把五个剧组的衣服挂一起了'],
    win: ['fan', '刚才那个举针管的将军呢'],
    win2: ['general', '快，针管还我，要加演'],
  },
  pages: [
    {
      name: '将军',
      who: { role: 'man', hair: 'topknot', hairColor: 'black', wears: 'nothing' as never, mood: 'angry' },
      voice: 'man',
      place: backdrop('cliff'),
      asks: '十万大军听我，护士长别催',
      refuses: '穿这个，敌人不怕我',
      thanks: '杀，哎，马是谁的',
      gifts: [
        { name: '铠甲', icon: 'steelSheet', worn: { wear: 'soldier', color: 'grey' }, insteadOf: { wear: 'nurse' } },
        {
          name: '令旗',
          icon: 'icon:triangular-flag',
          worn: { icon: 'triangular-flag', at: 'handRight', size: 150 },
          insteadOf: { icon: 'syringe', at: 'handRight', size: 90 },
        },
      ],
    },
    {
      name: '护士',
      who: { role: 'woman', hair: 'bob', wears: 'nothing' as never, mood: 'worried' },
      voice: 'woman',
      place: backdrop('hospital'),
      asks: '打针了，别怕，我这是假剑',
      refuses: '病人看见它，好了，跑了',
      thanks: '这下敢进病房了',
      gifts: [
        { name: '护士服', icon: 'suit', worn: { wear: 'nurse' }, insteadOf: { wear: 'soldier', color: 'grey' } },
        {
          name: '针管',
          icon: 'icon:syringe',
          worn: { icon: 'syringe', at: 'handRight', size: 100 },
          insteadOf: { icon: 'draw:sword', at: 'handRight', size: 200 },
        },
      ],
    },
    {
      name: '皇上',
      who: {
        role: 'man',
        hair: 'topknot',
        hairColor: 'black',
        wears: 'nothing' as never,
        mood: 'smug',
        slots: { beard: { look: 'beard' } },
      },
      voice: 'man',
      place: backdrop('palace'),
      asks: '众爱卿平身，这锅铲也平身',
      refuses: '朕坐不上龙椅',
      thanks: '这才像朕，传膳，不，上朝',
      gifts: [
        { name: '龙袍', icon: 'icon:kimono', worn: { wear: 'emperor' }, insteadOf: { wear: 'chef' } },
        { name: '冕冠', icon: 'icon:crown', worn: { look: 'emperorHat' }, insteadOf: { look: 'chefHat' } },
      ],
    },
    {
      name: '厨师',
      who: { role: 'man', hair: 'balding', wears: 'nothing' as never, mood: 'hungry' },
      voice: 'man',
      place: backdrop('kitchen'),
      asks: '珠帘子老掉汤里，捞都捞不完',
      refuses: '戴着它颠勺，闪了脖子',
      thanks: '汤清了，少了八颗珠子，客人说脆',
      gifts: [
        { name: '厨师服', icon: 'apron', worn: { wear: 'chef' }, insteadOf: { wear: 'emperor' } },
        { name: '高帽子', icon: 'chefHat', worn: { look: 'chefHat' }, insteadOf: { look: 'emperorHat' } },
      ],
    },
    {
      name: '新娘',
      who: { role: 'woman', hair: 'long', wears: 'nothing' as never, mood: 'cry' },
      voice: 'woman',
      place: backdrop('wedding'),
      asks: '我愿意，可为什么我有手铐',
      refuses: '穿它走红毯，像被押走',
      thanks: '我愿意，重来，刚才那条不算',
      gifts: [
        { name: '婚纱', icon: 'weddingDress', worn: { wear: 'wedding' }, insteadOf: { wear: 'prisoner' } },
        {
          name: '捧花',
          icon: 'icon:bouquet',
          worn: { icon: 'bouquet', at: 'handRight', size: 130 },
          insteadOf: { icon: 'draw:handcuffs', at: 'handRight', size: 110 },
        },
      ],
    },
    {
      name: '囚犯',
      who: { role: 'man', hair: 'messy', wears: 'nothing' as never, mood: 'shy' },
      voice: 'man',
      place: backdrop('prison'),
      asks: '我要越狱，裙子卡门缝了',
      refuses: '看守说，这身挺好，别换',
      thanks: '门开了，导演，我自由了',
      gifts: [
        { name: '条纹衣', icon: 'shirtFront', worn: { wear: 'prisoner' }, insteadOf: { wear: 'wedding' } },
        {
          name: '小勺子',
          icon: 'icon:spoon',
          worn: { icon: 'spoon', at: 'handRight', size: 100 },
          insteadOf: { icon: 'bouquet', at: 'handRight', size: 130 },
        },
      ],
    },
    {
      name: '女侦探',
      who: { role: 'woman', hair: 'short', wears: 'nothing' as never, mood: 'neutral' },
      voice: 'woman',
      place: backdrop('street', 'night'),
      asks: '凶手就在这里，我先扑棱两下',
      refuses: '这个看不见指纹',
      thanks: '真相只有一个，衣服有两套',
      gifts: [
        { name: '风衣', icon: 'icon:coat', worn: { wear: 'trenchCoat' }, insteadOf: { wear: 'maid' } },
        {
          name: '放大镜',
          icon: 'magnifier',
          worn: { icon: 'draw:magnifier', at: 'handRight', size: 130 },
          insteadOf: { look: 'wings' },
        },
      ],
    },
    {
      name: '天使',
      who: { role: 'girl', hair: 'curly', hairColor: 'blonde', wears: 'nothing' as never, mood: 'sad' },
      voice: 'girl',
      place: backdrop('heaven'),
      asks: '我来报喜，他们以为我来抓人',
      refuses: '飞不起来，掉了三朵云',
      thanks: '飞了，谁在下面接一下',
      gifts: [
        {
          name: '白裙子',
          icon: 'icon:dress',
          worn: { wear: 'sundress', color: 'white' },
          insteadOf: { wear: 'trenchCoat' },
        },
        { name: '翅膀', icon: 'icon:feather', worn: { look: 'wings' }, insteadOf: { look: 'detectiveHat' } },
      ],
    },
    {
      name: '吸血鬼',
      who: { role: 'man', hair: 'slick', hairColor: 'black', skin: 'pale', wears: 'nothing' as never, mood: 'shy' },
      voice: 'ghost',
      place: backdrop('hauntedHouse'),
      asks: '我要吸你的，哎，哪来的红领巾',
      refuses: '不阴森，像去春游',
      thanks: '嘿嘿嘿，老师好，不对，嘿嘿嘿',
      gifts: [
        { name: '黑礼服', icon: 'suit', worn: { wear: 'suit', color: 'black' }, insteadOf: { wear: 'schoolBoy' } },
        {
          name: '假牙',
          icon: 'icon:tooth',
          worn: { look: 'fangs' },
          insteadOf: { icon: 'backpack', at: 'handLeft', size: 120 },
        },
      ],
    },
    {
      name: '小学生',
      who: { role: 'boy', wears: 'nothing' as never, mood: 'scared' },
      voice: 'boy',
      place: backdrop('classroom'),
      asks: '老师，我没睡觉，我躺的是棺材',
      refuses: '穿它上学，没人敢收我作业',
      thanks: '换回来了，作业也回来了，唉',
      gifts: [
        {
          name: '校服',
          icon: 'icon:t-shirt',
          worn: { wear: 'schoolBoy' },
          insteadOf: { wear: 'suit', color: 'black' },
        },
        {
          name: '书包',
          icon: 'icon:backpack',
          worn: { icon: 'backpack', at: 'handLeft', size: 120 },
          insteadOf: { look: 'cape', color: 'red' },
        },
      ],
    },
  ],
  finale: {
    cinema: picture(backdrop('street', 'festive')),
    generalSk: figure(
      person('man', {
        hair: 'topknot',
        hairColor: 'black',
        wears: 'soldier',
        color: 'grey',
        mood: 'shy',
        slots: { after_win2: { icon: 'syringe', at: 'handRight', size: 110, hidden: true } },
      }),
      { at: [-140, -335], scale: 0.98 },
    ),
    fanSk: figure(person('girl', { mood: 'joy', slots: { ticket: { icon: 'ticket', at: 'handRight', size: 90 } } }), {
      at: [190, -335],
      scale: 0.95,
    }),
  },
});
