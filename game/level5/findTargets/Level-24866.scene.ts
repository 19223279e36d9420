// The whole town shops for the New Year. Twenty-six people can be seen; one rides in his mother's basket.

import { drawIcon, drawProp, person } from '../../../art/index.ts';
import { backdrop } from '../../../workshop/art.ts';
import { touched } from '../../../workshop/boxes.ts';
import { crowd, standee } from '../../../workshop/crowd.ts';
import { picture } from '../../../workshop/scene.ts';
import { findTargets, inCrowd } from './findTargets.scene.ts';

const holds = (icon: string, size = 130) => ({ slots: { held: { icon, at: 'handRight', size } } }) as const;

const people = crowd(
  [
    {
      grandpa: person('oldMan', { mood: 'joy' }),
      cook: person('chef', holds('draw:lid')),
      officer: person('policeman', { mood: 'bored' }),
      bride: person('bride'),
      farmer: person('farmer', holds('carrot')),
      nurse: person('nurse'),
    },
    {
      santa: person('santa', { mood: 'worried' }),
      doctor: person('doctor'),
      consort: person('consort', { mood: 'shy' }),
      builder: person('worker', holds('hammer')),
      teacher: person('teacher', { mood: 'angry' }),
      pupil: person('schoolboy', { mood: 'scared' }),
    },
    {
      emperor: person('emperor', holds('shopping-bags', 150)),
      beauty: person('beauty', { mood: 'kiss' }),
      boss: person('boss', holds('mobile-phone')),
      granny: person('oldWoman', holds('fish', 150)),
      prisoner: person('prisoner', { mood: 'smug' }),
    },
    {
      girl: person('girl', holds('red-envelope')),
      sporty: person('athlete', { mood: 'hungry' }),
      aunt: person('mother', { view: 'back', hair: 'bun' }),
      ghost: person('ghost', { mood: 'happy' }),
      boy: person('boy', holds('lollipop')),
    },
  ],
  { back: [-165, 0.42], front: [-615, 0.66], width: 690 },
);

export default findTargets({
  id: 24866,
  name: '年货集市找人',
  title: '找到27个人',
  levelType: '找茬',
  TimerNum: 120,
  messageAt: [0, -610],
  lines: {
    flyer: ['', '先别找人，先把我弄下来'],
    thief: ['', '嘘，我今天放假'],
    scholar: ['', '放榜了再叫我'],
    baby: ['', '我不卖，我就坐会儿'],
    grandpa: ['', '老伴说就买根葱，三小时了'],
    cook: ['', '锅盖买了，锅忘家里了'],
    officer: ['', '屋顶那个我盯半天了，不敢爬'],
    bride: ['', '婚先等等，白菜打折呢'],
    farmer: ['', '自己种的萝卜，买回来贵三倍'],
    nurse: ['', '打针的时候咋没人排队'],
    santa: ['', '坏了，过错节了'],
    doctor: ['', '糖随便吃，初八来找我'],
    consort: ['', '皇上说他在批奏折'],
    builder: ['', '别靠，这摊子是我搭的'],
    teacher: ['', '放假了，可我忍不住想点名'],
    pupil: ['', '别喊我名字，老师在前面'],
    emperor: ['', '朕就买两件，别告诉娘娘'],
    beauty: ['', '拍好没，我快冻僵了'],
    boss: ['', '年终奖呀，信号不好听不见'],
    granny: ['', '葱早买好了，躲老头子呢'],
    prisoner: ['', '请了两小时假，买副对联'],
    girl: ['', '红包归我妈，红包皮归我'],
    sporty: ['', '过完年就减肥，哪年没说'],
    aunt: ['', '奇怪，背篓怎么越走越沉'],
    ghost: ['', '外面这么热闹，我躺不住'],
    boy: ['', '糖是弟弟的，我帮他尝尝'],
    son: ['', '妈，我的糖葫芦买了没'],
  },
  picture: {
    street: picture(backdrop('ancientStreet', 'festive')),
    stall1: picture(drawProp('stall'), { stands: [-230, -110], scale: 0.75 }),
    stall2: picture(drawProp('stall', { color: 'green' }), { stands: [235, -110], scale: 0.75 }),
  },
  targets: {
    flyer: {
      what: standee(person('boy', { pose: 'hang', mood: 'scared' }), 0.4),
      place: { stands: [-110, 130] },
      tip: '点击被气球带走的男孩',
      behind: { balloon: picture('icon:balloon', { at: [-98, 322], size: 90 }) },
    },
    thief: {
      what: standee(person('thief', { pose: 'floor' }), 0.4),
      place: { stands: [-270, 140] },
      tip: '点击左边屋顶上的小偷',
    },
    scholar: {
      what: standee(person('scholar', { pose: 'floor', mood: 'asleep' }), 0.4),
      place: { stands: [280, 140] },
      tip: '点击右边屋顶上睡觉的书生',
    },
    baby: {
      what: standee(person('baby', { mood: 'joy' }), 0.45),
      place: { stands: [190, 20] },
      tip: '点击绿棚摊位上的宝宝',
    },
    ...inCrowd(people, {
      grandpa: '点击左上的爷爷',
      cook: '点击戴高帽的厨师',
      officer: '点击戴警帽的警察',
      bride: '点击穿婚纱的新娘',
      farmer: '点击戴草帽的农民',
      nurse: '点击右上的护士',
      santa: '点击走错节日的圣诞老人',
      doctor: '点击穿白大褂的医生',
      consort: '点击出宫的娘娘',
      builder: '点击戴安全帽的工人',
      teacher: '点击戴眼镜的老师',
      pupil: '点击躲着老师的学生',
      emperor: '点击提购物袋的皇上',
      beauty: '点击闭眼嘟嘴的美女',
      boss: '点击阿姨身后的老板',
      granny: '点击女鬼身后的奶奶',
      prisoner: '点击穿条纹衣服的犯人',
      girl: '点击拿红包的女孩',
      sporty: '点击流口水的运动员',
      aunt: '点击背着背篓的阿姨',
      ghost: '点击来凑热闹的女鬼',
      boy: '点击吃棒棒糖的男孩',
    }),
    son: {
      what: standee(person('boy', { hair: 'tuft', mood: 'joy' }), 0.5),
      place: { stands: [people.aunt.at[0], -560] },
      size: [130, 130],
      tip: '上滑背篓的盖子，点击里面的小孩',
      hidden: true,
      behind: { basket: picture(drawIcon('basket'), { at: [people.aunt.at[0], -470], size: 190 }) },
    },
  },
  boxes: { gaizishanghua: touched('lid', { at: [people.aunt.at[0], -400], size: 150 }) },
});
