// An ancestor has had apples for three hundred years, and his lid won't stay shut. Today he wants noodles as long as his life.

import { dot, line, rect } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene } from '../sceneScore/makeOver.scene.ts';

const hidden = true;
const [DEEP, RED, GOLD] = ['#5e1f22', '#a8383a', '#f2b53c'];
const chest = drawing(
  () => rect(-105, -400, 210, 400, DEEP, 26),
  () => ({ x: -110, y: -405, width: 220, height: 410 }),
);
const lid = drawing(
  () =>
    rect(-95, -392, 190, 384, RED, 22) +
    dot(0, -250, 56, GOLD) +
    dot(0, -250, 46, RED) +
    line('-24,-272 24,-272', GOLD, 8) +
    line('-30,-250 30,-250', GOLD, 8) +
    line('-24,-228 24,-228', GOLD, 8) +
    line('0,-288 0,-212', GOLD, 8) +
    rect(-80, -60, 160, 10, GOLD, 5),
  () => ({ x: -95, y: -392, width: 190, height: 384 }),
);

const box = moving(
  {
    xiang: chest,
    gai: lid,
    wai: { what: lid, at: [46, 6], hidden },
    yan: { what: 'plainFace', at: [-74, -290], scale: 0.5, hidden },
  },
  {
    daiji: 'still',
    hao: { motion: 'hop' },
    huai: { motion: 'shake', seconds: 0.4, shows: ['wai', 'yan'], hides: ['gai'] },
  },
);
const girl = person('girl', {
  wears: 'modern',
  hair: 'ponytail',
  acts: {
    daiji: { motion: 'idle', mood: 'worried' },
    bai: { motion: 'bow', mood: 'happy' },
    hao: { motion: 'clap', mood: 'joy' },
    huai: { motion: 'push', mood: 'scared' },
    leng: { motion: 'scared', mood: 'shocked' },
  },
});
const ancestor = person('official', {
  color: 'navy',
  slots: {
    hu: { look: 'longBeard' },
    erji: { look: 'headphones' },
    mian: { icon: 'draw:noodles', at: 'handLeft', size: 130 },
  },
  acts: { daiji: { motion: 'eat', mood: 'joy' }, fen: { motion: 'talk', mood: 'smug' } },
});

export default makeOverScene({
  id: 30641,
  component: 'UpgradeLevelBase',
  data: {
    upgrade: {
      tool: 'juanchi',
      cards: ['naicha', 'luyou', 'anmo', 'erji', 'majiang', 'miantiao'],
      better: 'changmian',
      comesBack: true,
    },
  },
  name: '棺材板压不住了',
  title: '让老祖宗安心躺着',
  loses: { at: 1, back: 'step' },
  levelType: '动脑',
  who: 'guan',
  speaks: 'zu_talk',
  view: { at: [0, -30], width: 740 },
  bubbles: {
    nv_talk: { at: [-215, 60], voice: 'girl' },
    zu_talk: { at: [110, 130], tail: 'right', voice: 'oldMan' },
    lin_talk: { at: [-60, 200], voice: 'oldMan' },
  },
  vain: { juanchi: ['zu_talk', '量啥，我住得下'] },
  lines: {
    '10001': ['nv_talk', '老祖宗，三百岁生日快乐'],
    '10002': ['zu_talk', '又是苹果，你们当我是兔子'],
    win: ['zu_talk', '好久没站着吃饭了'],
    win2: ['lin_talk', '老李，分我一口汤'],
    lose: ['zu_talk', '让开，我要出来说两句'],
    lose2: ['nv_talk', '快来人呀，板子压不住了'],
  },
  steps: [
    {
      asks: '嘴里没味，想喝年轻人喝的',
      cards: {
        naicha: ['奶茶', 'icon:bubble-tea', '三分糖，珍珠把我牙粘住了'],
        pingguo: ['苹果', 'icon:red-apple', '第三百零一个，我数着呢'],
        yao: ['苦瓜汁', 'bitterGourd', '我命够苦了，不用补'],
      },
    },
    {
      asks: '屋里挺宽敞，就是没网',
      cards: {
        luyou: ['路由器', 'router', '满格了，我先追个剧'],
        zhuwang: ['蜘蛛网', 'icon:spider-web', '这种网，我这多的是'],
        qiuwang: ['球网', 'icon:goal-net', '我一个人，跟谁踢'],
      },
    },
    {
      asks: '躺了三百年，腰不行了',
      cards: {
        anmo: ['按摩仪', 'massager', '往左，对，舒服得想活动活动'],
        shiban: ['石头', 'boulder', '这是让我换个硬的'],
        tiaosheng: ['跳绳', 'skippingRope', '我一跳，板子先飞了'],
      },
    },
    {
      asks: '隔壁老王天天唱戏，吵死了',
      cards: {
        erji: ['耳机', 'icon:headphone', '清静了，他光张嘴，像条鱼'],
        laba: ['大音箱', 'loudspeaker', '好，现在全山都听他唱'],
        luo: ['铜锣', 'gong', '你还给他伴奏'],
      },
    },
    {
      asks: '一年来一回，磕完头就跑',
      cards: {
        majiang: ['麻将', 'icon:mahjong-red-dragon', '坐下，输了的不许走'],
        paoxie: ['跑鞋', 'icon:running-shoe', '这下跑得更快了'],
        bianpao: ['鞭炮', 'firecrackers', '一响，我也想跟着跑'],
      },
    },
    {
      asks: '长寿面呢，得跟我一样长寿',
      tips: '拖动卷尺到面条，点击加长三百尺',
      cards: {
        miantiao: ['面条', 'noodles', '这么短，一口就没了'],
        baozi: ['包子', 'filledBun', '圆的，这叫长寿吗'],
        jiaozi: ['饺子', 'dumplings', '一口一个，哪来的长'],
      },
      of: ['miantiao'],
      made: {
        changmian: ['加长三百尺', 'noodles', '一口吸到明年今天'],
      },
    },
  ],
  cues: {
    '10001': { nv: 'bai' },
    ask: { nv: 'daiji', guan: 'daiji' },
    right: { nv: 'hao', guan: 'hao' },
    wrong: { nv: 'huai', guan: 'huai' },
    naicha: { l1: true },
    luyou: { l2: true },
    anmo: { l3: true },
    erji: { l4: true },
    majiang: { l5: true },
    win: { guan: false, l4: false, kai: true, zu: true, nv: 'leng' },
    win2: { lin: 'hao' },
  },
  game: {
    shan: picture(backdrop('forest')),
    lin: figure(moving({ xiang: chest, gai: lid }, { daiji: 'still', hao: { motion: 'shake', seconds: 0.4 } }), {
      at: [-60, -190],
      scale: 0.6,
    }),
    kai: picture(chest, { stands: [190, -395], hidden }),
    guan: figure(box, { at: [190, -395], scale: 1 }),
    zu: figure(ancestor, { at: [175, -415], scale: 0.9, hidden }),
    zhuo: picture('table', { stands: [0, -420], size: 200 }),
    guo: picture('icon:red-apple', { stands: [0, -300], size: 60 }),
    l1: picture('icon:bubble-tea', { stands: [-60, -300], size: 74, hidden }),
    l2: picture('router', { stands: [50, -300], size: 84, hidden }),
    l3: picture('massager', { stands: [330, -410], size: 84, hidden }),
    l4: picture('icon:headphone', { at: [190, 12], size: 130, hidden }),
    l5: picture('icon:mahjong-red-dragon', { stands: [86, -420], size: 60, hidden }),
    nv: figure(girl, { at: [-225, -400], scale: 1.05 }),
  },
  boxes: { juanchi: carried(drawProp('tapeMeasure'), { at: [-110, -390], size: 100 }) },
});
