// Thirteen guests come to an inn at the end of the world, and order without a menu. The last
// one wants to know whether the landlord has eaten. Thirteen guests, and the last one pays.

import { line, oval, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';
import { snowBody } from './things.scene.ts';

/**
 * Later strokes paint over earlier ones, so the bluish rim oval comes first, the smaller white one
 * covers its middle and the three greens lie on top. The ovals take radii, not widths: the rim
 * reaches from -108 to 108, while the longest stroke runs from -62 to 64 and stays on the plate.
 * The tenth guest uses this drawing twice, as the gift's icon and in his right hand at size 120,
 * so a change here shows in both places.
 */
const pickles = drawing(
  () =>
    oval(0, 14, 108, 38, '#dfe6f3') +
    oval(0, 8, 86, 26, '#ffffff') +
    line('-62,4 -30,-14 4,2 40,-16 64,0', '#7d8a3c', 15) +
    line('-50,-14 -12,-2 22,-22 52,-10', '#98a346', 15) +
    line('-34,-28 0,-18 30,-34', '#6b7733', 14),
);
/**
 * The wide end lies at x -16 and the tip at x 48, so the nose points to the right and reaches
 * three times as far that way from the origin. The darker stroke comes last, or the orange would
 * cover it. The snowman's nose slot shifts it by dx 12 and dy 12 at size 42; if the shape is
 * redrawn around its middle, those numbers have to be set again.
 */
const carrotNose = drawing(() => shape('-16,13,0.3 -16,-13,0.3 48,-6,0', '#ff8a1e') + line('-2,8 2,2', '#e06a0c', 4));
/** The front of a tub, with water in it: whoever is behind it stands in it. */
const fullTub = drawing(
  () =>
    oval(0, -120, 150, 26, '#7fd3f5', 'opacity=".85"') +
    shape('-160,-122,0 -80,-104 0,-98 80,-104 160,-122,0 128,-8 100,0 -100,0 -128,-8', '#ff86b0') +
    line('-160,-121 -80,-102 0,-96 80,-102 160,-121', '#ffb3cd', 12),
);

/**
 * The twelfth guest holds this in his left hand through insteadOf, and the drum's "also" entry
 * puts the plain babyBundle in the same hand. Both are 130 in size, and the bundle in the collage
 * is 130 too, so only the crying face goes away and the child neither jumps nor grows. Change one
 * of these sizes and the others must follow.
 */
const cryingBaby = collage([drawProp('babyBundle'), 0, 0, 130], ['icon:loudly-crying-face', 0, 26, 74]);

/**
 * Guests 1, 3, 7 and 10 are met in this room, in its default look. One value serves the four
 * pages, so a change of room happens in one place.
 */
const inn = backdrop('restaurant');
/**
 * Guests 4, 6, 8, 12 and 13 come at night, and the finale uses this same value for its room. The
 * last page and the ending therefore look like one place, with a chair at [150, -335] and size 230
 * in both; move one chair and the other should move with it.
 */
const night = backdrop('restaurant', 'night');
/**
 * Guests 2, 5, 9 and 11 come in the evening. The snowman, the tiger, the masked man and the
 * mermaid are spread among the other pages, so the light changes from each guest to the next.
 */
const evening = backdrop('restaurant', 'evening');

/**
 * Pages count from 1: new_8, new_11 and ren8 belong to the eighth and eleventh guests. Keys under
 * declines must match the name of another page's gift exactly; the princess offered 弹簧床, which is
 * the eighth guest's gift, has a line of her own for it, and a gift without an entry falls to
 * refuses. The eighth guest goes to y -240, which is 112 above the foot of the bed at -352, so he
 * ends up on it. Bubble names motherSk and sonSk are keys of the finale, and at_win2 follows the
 * line key win2, so renames go together.
 */
export default rolePagesScene({
  id: 31792,
  name: '十三位客官',
  title: '伺候好十三位客官',
  levelType: '暖心',
  captions: 'scene',
  larger: 3,
  inOneList: 'shuffled',
  bubbles: {
    host: { at: [300, -300], tail: 'right', who: '', voice: 'man' },
    mother: { at: [-125, 190], who: 'motherSk' },
    son: { at: [175, 65], who: 'sonSk', tail: 'right' },
  },
  lines: {
    start: ['host', '客栈开张，饭都没顾上吃，里面请'],
    win: ['mother', '先别记账，坐下吃面'],
    win2: ['son', '妈，烫，好吃'],
  },
  pages: [
    {
      name: '剑客',
      who: {
        role: 'man',
        hair: 'topknot',
        hairColor: 'black',
        wears: 'robe',
        color: 'black',
        mood: 'neutral',
        slots: { blade: { icon: 'draw:sword', at: 'handLeft', size: 220 } },
      },
      place: inn,
      asks: '三分钟后有人来寻仇，上个快的',
      refuses: '这个不顶饱，我拿啥打架',
      declines: { 红烧肉: '炖两个时辰，仇人都等饿了' },
      gifts: [
        {
          name: '泡面',
          icon: 'cupNoodles',
          says: '三分钟，面好了，他也到了，一起吃',
          worn: { icon: 'draw:cupNoodles', at: 'handRight', size: 110 },
        },
      ],
    },
    {
      name: '雪人',
      who: {
        role: 'man',
        skin: 'pale',
        hair: 'none',
        wears: 'nothing',
        mood: 'happy',
        slots: {
          hat: { look: 'topHat' },
          body: { icon: snowBody, at: 'feet', size: 420, dy: 18, z: 66 },
          nose: { icon: carrotNose, at: 'face', size: 42, dx: 12, dy: 12 },
        },
      },
      voice: 'monster',
      waits: 'still',
      cheers: { motion: 'still', mood: 'joy' },
      place: evening,
      asks: '要间朝北的，被子不用，风要大',
      refuses: '不凉快，我还在往下流',
      gifts: [
        { name: '风扇', icon: 'fan', says: '舒服，明早别叫我，叫拖把', lies: { stands: [140, -335], size: 200 } },
      ],
    },
    {
      name: '公主',
      who: { role: 'princess', mood: 'angry' },
      voice: 'girl',
      place: inn,
      asks: '床底下有颗豆子，硌得我一夜没睡',
      refuses: '垫上更硌了，两颗豆子',
      declines: { 弹簧床: '弹得真高，豆子也跟着弹' },
      gifts: [
        {
          name: '厚被子',
          icon: 'quilt',
          says: '够厚，这样的再来十九床',
          lies: { stands: [140, -335], size: 240 },
        },
      ],
    },
    {
      name: '小鬼',
      who: { role: 'ghost', mood: 'shy' },
      place: night,
      asks: '来个热的，我手凉，别人不敢牵',
      refuses: '从我身上漏下去了',
      declines: { 蜡烛: '我手一捂，它就灭了' },
      gifts: [
        {
          name: '暖水袋',
          icon: 'hotWaterBottle',
          says: '有温度了，小二，你肚子在叫',
          worn: { icon: 'draw:hotWaterBottle', at: 'handRight', size: 100 },
        },
      ],
    },
    {
      name: '老虎',
      who: { animal: 'tiger', mood: 'hungry' },
      voice: 'monster',
      place: evening,
      asks: '我吃素三天，要新鲜的，不是说小二',
      refuses: '不解馋，小二，你过来一下',
      declines: { 红烧肉: '快端走，闻一口我就破戒了' },
      gifts: [
        {
          name: '青菜',
          icon: 'icon:leafy-green',
          says: '咔嚓，就当是小二的腿',
          worn: { icon: 'leafy-green', at: 'handRight', size: 90 },
        },
      ],
    },
    {
      name: '书生',
      who: { role: 'scholar', mood: 'sleepy', slots: { book: { icon: 'open-book', at: 'handLeft', size: 110 } } },
      place: night,
      asks: '明天赶考，还有八百本没翻',
      refuses: '看着它，字都在打呼噜',
      gifts: [
        {
          name: '蜡烛',
          icon: 'waxCandle',
          says: '亮了，看清了，这是菜谱',
          worn: { icon: 'candle', at: 'handRight', size: 120 },
        },
      ],
    },
    {
      name: '员外',
      who: { role: 'official', mood: 'smug' },
      place: inn,
      asks: '大夫说一天只能吃一片肉',
      refuses: '没油水，瘦得不甘心',
      gifts: [
        {
          name: '红烧肉',
          icon: 'braisedMeat',
          says: '没切断，这一盘就算一片',
          worn: { icon: 'draw:braisedMeat', at: 'handRight', size: 140 },
        },
      ],
    },
    {
      name: '小僵尸',
      who: { role: 'undead', mood: 'sad' },
      place: night,
      scale: 0.8,
      asks: '楼梯太难了，我只会蹦',
      refuses: '蹦不上去，又摔了',
      declines: { 梯子: '爬梯子得抬腿，我只会蹦' },
      gifts: [
        {
          name: '弹簧床',
          icon: 'icon:bed',
          says: '这一蹦能到三楼，房费我付二楼的',
        },
      ],
      cheers: { motion: 'hop', mood: 'joy' },
      behind: { new_8: picture('icon:bed', { stands: [0, -352], size: 310 }) },
    },
    {
      name: '蒙面人',
      who: { role: 'thief', mood: 'shy' },
      place: evening,
      asks: '住一晚，要窗户好开的',
      refuses: '这个翻不出去',
      gifts: [
        {
          name: '梯子',
          icon: 'ladder',
          says: '服务真好，你钱柜在几楼',
          lies: { stands: [150, -335], size: [90, 420] },
        },
      ],
    },
    {
      name: '穿便服的皇上',
      who: { role: 'emperor', wears: 'tshirt', mood: 'smug' },
      place: inn,
      asks: '朕，不，我，要最普通的菜',
      refuses: '太讲究，会露馅',
      declines: { 空碗: '再普通，也得有口菜吧', 青菜: '这么嫩，一看就是贡品', 泡面: '宫里半夜都吃这个，会露馅' },
      gifts: [
        {
          name: '咸菜',
          icon: pickles,
          says: '好吃，传下去，封它做宰相',
          worn: { icon: pickles, at: 'handRight', size: 120 },
        },
      ],
    },
    {
      name: '美人鱼',
      who: { role: 'mermaid', mood: 'worried' },
      place: evening,
      at: [-125, -320],
      asks: '别给我床，我翻身会干',
      refuses: '躺上去，鳞都翘了',
      gifts: [{ name: '大盆', icon: 'basin', says: '水景房，难怪加钱' }],
      things: { new_11: picture(fullTub, { stands: [-125, -352], size: 290 }) },
    },
    {
      name: '带娃的爸爸',
      who: {
        role: 'father',
        mood: 'worried',
      },
      place: night,
      cheers: { motion: 'nod', mood: 'sad' },
      asks: '我一停下他就哭，哄到现在了',
      refuses: '哭得更响，还带和声',
      gifts: [
        {
          name: '小鼓',
          icon: 'icon:drum',
          says: '他不哭了，换我想哭了',
          worn: { icon: 'drum', at: 'handRight', size: 110 },
          also: { icon: 'draw:babyBundle', at: 'handLeft', size: 130 },
          insteadOf: { icon: cryingBaby, at: 'handLeft', size: 130 },
        },
      ],
    },
    {
      name: '老太太',
      who: { role: 'oldWoman', mood: 'worried', slots: { bag: { icon: 'luggage', at: 'handLeft', size: 100 } } },
      place: night,
      asks: '我不住店，我看看你吃了没',
      refuses: '我问的是你，不是我',
      gifts: [
        {
          name: '空碗',
          icon: 'bowl',
          says: '还是空的，一忙就忘，妈给你煮面',
          worn: { icon: 'draw:bowl', at: 'handRight', size: 110 },
        },
      ],
      things: { stool: picture('chair', { stands: [150, -335], size: 230 }) },
    },
  ],
  goes: { 8: { ren8: [0, -240] } },
  finale: {
    room: picture(night),
    motherSk: figure(person('oldWoman', { mood: 'love' }), { at: [-125, -330], scale: 0.92 }),
    chair: picture('chair', { stands: [150, -335], size: 230 }),
    sonSk: figure(
      person('man', {
        wears: 'apron',
        pose: 'sit',
        mood: 'happy',
        slots: { noodles: { icon: 'steaming-bowl', at: 'handRight', size: 120 } },
        acts: { at_win2: { motion: 'eat', mood: 'joy' } },
      }),
      { at: [150, -335], scale: 0.92 },
    ),
  },
});
