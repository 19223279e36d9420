// She has invited nobody to her birthday, and five friends have come. None of them is one.

import { person } from '../../../art/index.ts';
import { backdrop, carried, component, picture } from '../../../workshop/kit/index.ts';
import { guest, guestInspection } from './guestInspection.scene.ts';

const hostess = person('woman', {
  color: 'pink',
  idle: 'daiji2',
  slots: { hat: { look: 'partyHat' }, cake: { icon: 'birthday-cake', at: 'handRight', size: 120, grip: [0.5, 0.95] } },
  acts: {
    shuohua2: 'talk',
    shengqi2: { motion: 'stomp', mood: 'angry' },
    kaixin2: { motion: 'happy', mood: 'joy' },
    ku2: { motion: 'still', mood: 'cry' },
    loses: { motion: 'cry', mood: 'cry', hides: ['cake'] },
  },
});

const father = person('father', {
  hair: 'balding',
  wears: 'modern',
  mood: 'smug',
  shoes: 'heels',
  slots: {
    legs: { look: 'legHair', hidden: true },
    tights: { look: 'longSocks', color: 'plum' },
    clothes: { wear: 'modern', color: 'teal' },
    wig: { hair: 'long', color: 'blonde' },
    dark: { look: 'sunglasses' },
    reading: { look: 'glasses', hidden: true },
  },
});
const eater = person('beauty', {
  wears: 'princess',
  color: 'yellow',
  hair: 'bun',
  mood: 'happy',
  slots: {
    hairpin: { icon: 'draw:hairpin', at: 'head', size: 80, dx: 30 },
    chopsticks: { icon: 'chopsticks', at: 'head', size: 110, dx: 20, hidden: true },
    gift: { icon: 'wrapped-gift', at: 'handLeft', size: 110 },
    brick: { icon: 'brick', at: 'handLeft', size: 110, hidden: true },
    bag: { icon: 'handbag', at: 'handRight', size: 110 },
    boxes: { icon: 'bento-box', at: 'handRight', size: 110, hidden: true },
  },
});
const burglar = person('woman', {
  hair: 'ponytail',
  wears: 'overalls',
  color: 'green',
  mood: 'happy',
  slots: {
    tattoo: { look: 'tattoo', hidden: true },
    sleeves: { wear: 'top', color: 'white', sleeve: 'long' },
    mop: { icon: 'draw:mop', at: 'handLeft', size: 230, turn: 180, flip: false },
    sword: { icon: 'kitchen-knife', at: 'handLeft', size: 150, hidden: true },
    bucket: { icon: 'bucket', at: 'handRight', size: 110 },
    loot: { icon: 'draw:piggyBank', at: 'handRight', size: 100, dy: 34, hidden: true },
  },
});
const boss = person('boss', {
  wears: 'hoodie',
  color: 'orange',
  hair: 'none',
  mood: 'happy',
  slots: {
    jeans: { wear: 'jeans' },
    own: { hair: 'slick', color: 'black', hidden: true },
    songs: { icon: 'open-file-folder', at: 'handRight', size: 120 },
    report: { icon: 'chart-increasing', at: 'handRight', size: 110, hidden: true },
    flowers: { icon: 'bouquet', at: 'handLeft', size: 130 },
    laptop: { icon: 'draw:laptop', at: 'handLeft', size: 130, hidden: true },
  },
});
const spider = person('beauty', {
  mood: 'happy',
  slots: {
    zhizhu: { icon: 'spider', at: 'behind', size: 620, hidden: true },
    hungry: { face: 'hungry', hidden: true },
  },
});

export default guestInspection({
  id: 28834,
  name: '都说是我朋友',
  title: '照出三个秘密再选',
  levelType: '真假',
  place: backdrop('livingRoom', 'festive'),
  host: hostess,
  buttons: ['做朋友', '不熟'],
  start: '我谁都没请，怎么来了五个朋友',
  disagree2: '走就走，可到底藏了啥',
  agree: '多了个朋友，少了块蛋糕',
  win: '一个都没留下，蛋糕全归我了',
  lose: '朋友走了，蛋糕也跟着走了',
  guests: [
    guest(father, {
      hello: '她说是我闺蜜，声音有点粗',
      secrets: [
        { at: [0, 490, 130, 100], hides: ['wig'], says: '轻点，假发是你妈的', tip: '拖动放大镜到头发' },
        {
          at: [0, 420, 120, 76],
          hides: ['dark'],
          shows: ['reading'],
          says: '老花镜得戴，不然看不见你',
          tip: '拖动放大镜到墨镜',
        },
        {
          at: [0, 90, 170, 170],
          hides: ['tights'],
          shows: ['legs'],
          says: '这长袜真勒，你妈怎么穿的',
          tip: '拖动放大镜到长袜',
        },
      ],
      bye: '爸，我都二十六了',
    }),
    guest(eater, {
      hello: '她说什么都不用准备，有饭就行',
      secrets: [
        {
          at: [-90, 210, 120, 120],
          hides: ['gift'],
          shows: ['brick'],
          says: '礼物重不重，我挑了一路',
          tip: '拖动放大镜到礼物',
        },
        {
          at: [90, 210, 120, 120],
          hides: ['bag'],
          shows: ['boxes'],
          says: '就带了个饭盒，一会装点走',
          tip: '拖动放大镜到手提包',
        },
        {
          at: [10, 520, 130, 100],
          hides: ['hairpin'],
          shows: ['chopsticks'],
          says: '筷子自带，我很环保的',
          tip: '拖动放大镜到发簪',
        },
      ],
      bye: '她不是来看我的，是来看菜的',
    }),
    guest(burglar, {
      hello: '这位一进门就要帮我打扫',
      secrets: [
        {
          at: [-100, 260, 110, 200],
          hides: ['mop'],
          shows: ['sword'],
          says: '这刀是切蛋糕的，真的',
          tip: '拖动放大镜到拖把',
        },
        {
          at: [95, 195, 120, 110],
          hides: ['bucket'],
          shows: ['loot'],
          says: '巧了，我家也有一只这样的猪',
          tip: '拖动放大镜到水桶',
        },
        {
          at: [10, 275, 220, 170],
          hides: ['sleeves'],
          shows: ['tattoo'],
          says: '纹身是泡泡糖送的',
          tip: '拖动放大镜到袖子',
        },
      ],
      bye: '怪不得我家越扫越空',
    }),
    guest(boss, {
      hello: '这位说我们天天见面',
      secrets: [
        {
          at: [0, 465, 140, 170],
          shows: ['own'],
          says: '光头是贴的，怕你认出我',
          tip: '拖动放大镜到光头',
        },
        {
          at: [90, 210, 120, 120],
          hides: ['songs'],
          shows: ['report'],
          says: '生日歌唱完，顺便看下报表',
          tip: '拖动放大镜到文件夹',
        },
        {
          at: [-90, 210, 120, 130],
          hides: ['flowers'],
          shows: ['laptop'],
          says: '花是假的，电脑是公司的',
          tip: '拖动放大镜到花',
        },
      ],
      bye: '老板，今天星期天呀',
    }),
    guest(spider, {
      hello: '这位最乖，就是老盯着苍蝇看',
      secrets: [{ shows: ['zhizhu', 'hungry'], says: '不好意思，我的外卖到了', tip: '拖动苍蝇给朋友' }],
      bye: '她家的网，我可不敢连',
    }),
  ],
  things: {
    step5Box: carried(
      undefined,
      { at: [305, 205], size: [110, 110] },
      { fly: picture('icon:fly', { size: 84, has: [component('NodeAnimation', { size: 14, seconds: 1 })] }) },
    ),
  },
  lines: { nothing: '这里可什么都没有' },
  vain: {
    guest: {
      step5Box: ['talk2', '拿苍蝇招待客人，不合适吧'],
      glassBox: ['talk2', '这儿照过了，没别的了'],
      else: ['talk2', '光看哪行，拿放大镜照呀'],
    },
    after_5_1: { guest: { else: ['talk2', '吃饱了，该切蛋糕了吧'] } },
    after_5: { guest: { else: ['talk2', '别管我，我就看看那只苍蝇'] } },
  },
});
