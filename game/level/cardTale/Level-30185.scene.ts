// Eight neighbours keep her awake, each in his own way. The last one takes off a shoe upstairs, and she waits for the other one.

import { dot, line, rect } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { area, backdrop, collage, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { corrected } from '../../stagecraft/tipWords.ts';
import { carried, makeOverScene } from '../sceneScore/makeOver.scene.ts';
import { encounter, inHand } from './encounters.scene.ts';

/**
 * Exists so that slots, pictures and groups below can say `hidden` in shorthand. What carries it
 * starts out of sight, such as the second shoe, which waits for the `did8` cue.
 */
const hidden = true;
/**
 * Shared by `nv`, who meets the neighbours, and `nv2`, who lies awake in `scene0`. Change her
 * looks here and both stay the same woman; change them in one figure and she becomes two.
 */
const her = { hair: 'tangled', hairColor: 'brown', wears: 'pyjamas', color: 'sky' } as const;
/**
 * The hair dryer and the perfume start hidden and come out through `shows`, because their slot
 * names differ from the card keys `chui` and `xiangshui`. The `ask` cue plays `daiji`, which hides
 * both again: the dryer shown in step two is put away when step three asks. A new prop shown by an
 * act here needs a place in that `hides` list too, or she carries it into the next question. The
 * headphones are on her and not on the drummer, as she is the one who stops listening.
 */
const nv = person('woman', {
  ...her,
  slots: {
    chuifeng: { icon: 'draw:hairDryer', at: 'handRight', size: 100, hidden },
    ping: { icon: 'draw:perfume', at: 'handRight', size: 80, hidden },
    after_erji: { look: 'headphones', hidden },
  },
  acts: {
    daiji: { motion: 'idle', mood: 'bored', hides: ['chuifeng', 'ping'] },
    hao: { motion: 'handsOnHips', mood: 'smug' },
    huai: { motion: 'cry', mood: 'cry' },
    at_chui: { motion: 'give', mood: 'smug', shows: ['chuifeng'] },
    at_xiangshui: { motion: 'give', mood: 'smug', shows: ['ping'] },
  },
});

/** His floor is her ceiling. */
const storey = drawing(
  () => rect(0, 0, 900, 900, '#5a4a78') + rect(0, 840, 900, 60, '#a8764a') + rect(0, 840, 900, 12, '#c9935f'),
  () => ({ x: 0, y: 0, width: 900, height: 900 }),
);

/** A small girl's drawing of the neighbour. */
const scrawl = drawing(
  () =>
    dot(0, 0, 46, 'none', 'stroke="#5fd06b" stroke-width="8"') +
    dot(-16, -10, 6, '#5fd06b') +
    dot(16, -10, 6, '#5fd06b') +
    line('-20,16 0,24 20,16', '#5fd06b', 7) +
    line('-44,-20 -66,-44 -60,10', '#5fd06b', 7) +
    line('44,-20 66,-44 60,10', '#5fd06b', 7),
);

/**
 * Acts and slots carry the card keys of step one, so a renamed card must be renamed here too. The
 * tofu he eats repeats the colour `#8b7f57` of the card's picture, set after the `inHand` spread
 * so that it wins over a colour from there. The fan and the glue are not in his hands: they stand
 * in `scene1` under their own `after_` names.
 */
const durian = person('farmer', {
  slots: {
    liulian: { icon: 'draw:durian', at: 'handRight', size: 120 },
    after_choudoufu: { ...inHand('draw:tofu'), color: '#8b7f57' },
  },
  acts: {
    animation: { motion: 'still', mood: 'happy' },
    at_fengshan: { motion: 'shake', mood: 'dizzy' },
    at_choudoufu: { motion: 'eat', mood: 'joy' },
    at_jiaoshui: { motion: 'shake', mood: 'smug' },
  },
});
/**
 * Her step spreads its results over two places: the dirty look is hers, the puddle and the vacuum
 * cleaner belong to `scene2`. There the dust lies in two nested groups, named for `chui` and
 * `tuoba`, so that one pile can answer to either card. Her broom is hidden by none of her acts.
 */
const dust = person('oldWoman', {
  slots: { sao: { icon: 'broom', at: 'handRight', size: 200 }, after_chui: { look: 'dirty', hidden } },
  acts: {
    animation: { motion: 'wipe', mood: 'happy' },
    at_chui: { motion: 'shake', mood: 'shocked' },
    at_tuoba: { motion: 'laugh', mood: 'joy' },
    at_xi: { motion: 'point', mood: 'smug' },
  },
});
/**
 * The dishes and the rolling pin use the same hand, so `at_xiwan` hides `shao` as the pile
 * arrives; otherwise both would be drawn in his right hand. The pot is in the left and can stay.
 * For `yinxiang` the loudspeaker stands in `scene3`, and for `erji` the headphones are a slot of
 * `nv`.
 */
const drums = person('boy', {
  slots: {
    pen: { icon: 'draw:pot', at: 'handLeft', size: 110 },
    shao: { icon: 'draw:rollingPin', at: 'handRight', size: 130 },
    after_xiwan: { icon: 'draw:dishPile', at: 'handRight', size: 130, hidden },
  },
  acts: {
    animation: { motion: 'clap', mood: 'joy' },
    at_xiwan: { motion: 'wipe', mood: 'sad', hides: ['shao'] },
    at_yinxiang: { motion: 'dance', mood: 'joy' },
    at_erji: { motion: 'stomp', mood: 'joy' },
  },
});
/**
 * One card changes two things here: `after_gangban` is the fire at his head and also the steel
 * sheet in `scene4`, and the shared name ties them together. Glue is offered in three steps, so
 * its keys are `jiaoshui`, `jiaoshui2` and `jiaoshui3`; with one key for all, this man's act could
 * not be told from those of the other two.
 */
const blows = person('man', {
  wears: 'shorts',
  color: 'red',
  slots: { after_gangban: { icon: 'fire', at: 'head', size: 90, hidden }, after_baoxianmo: inHand('draw:clingFilm') },
  acts: {
    animation: { motion: 'thumbsUp', mood: 'smug' },
    at_gangban: { motion: 'hop', mood: 'shocked' },
    at_baoxianmo: { motion: 'pull', mood: 'joy' },
    at_jiaoshui2: { motion: 'dance', mood: 'joy' },
  },
});
/**
 * What the three cards do shows on her alone, by an act and a slot each, since `scene5` holds
 * nothing but the scrawl. The lipstick is a `look` on her face, while the brush and the exam paper
 * are things in her hand.
 */
const paints = person('girl', {
  slots: {
    bi: { icon: 'crayon', at: 'handRight', size: 90 },
    after_kouhong: { look: 'lipstick', hidden },
    after_shuazi: inHand('paintbrush'),
    after_shijuan: inHand('page-facing-up'),
  },
  acts: {
    animation: { motion: 'write', mood: 'happy' },
    at_kouhong: { motion: 'scared', mood: 'scared' },
    at_shuazi: { motion: 'write', mood: 'joy' },
    at_shijuan: { motion: 'throw', mood: 'joy' },
  },
});
/**
 * `dajia` is no card: the cue `then_xiangshui` plays it on him, as `person6`, and on the dog
 * together. The level class sends that cue after a delay of 1 from dressing the card, so he is
 * first disgusted by the perfume in `at_xiangshui` and then jumps. Putting the hop into
 * `at_xiangshui` would lose that order.
 */
const master = person('man', {
  wears: 'tshirt',
  color: 'green',
  slots: { after_qiansheng: inHand('draw:rope') },
  acts: {
    animation: { motion: 'crossArms', mood: 'smug' },
    at_xiangshui: { motion: 'still', mood: 'disgusted' },
    dajia: { motion: 'hop', mood: 'scared' },
    at_qiansheng: { motion: 'wave', mood: 'worried' },
    at_gutou: { motion: 'laugh', mood: 'joy' },
  },
});
/**
 * Its second act has to be called `dajia` like its master's, because one cue names it for both. On
 * the rope card `then_qiansheng` hides this figure and brings in `pao`, a mirrored picture that
 * also starts at x 40 and then runs to x -560, on her side of the stage.
 */
const dog = moving({ gou: 'dog' }, { animation: 'still', dajia: 'hop' });
/** It says what is in it. */
const notice = drawing(() => rect(0, 0, 84, 44, '#ffffff', 4) + written('夹子', 6, 4, 72, 36, '#c0392b'));
/**
 * The notice is as wide as it is placed, 84, against 120 for the carton, so cardboard stays
 * visible around it. The word on it has to be readable, for the answer to the `jiazi` card is that
 * the box said so.
 */
const warned = collage(['carton', 0, 0, 120], [notice, 0, 14, 84]);
/**
 * The parcel is in his right hand from the start and no act hides it, which the glue card needs:
 * there he runs off with the box stuck to him. The vacuum cleaner passes `inHand` a size of its
 * own, 130, where the trap and the glue take the default.
 */
const thief = person('thief', {
  slots: {
    xiang: { icon: warned, at: 'handRight', size: 120 },
    after_jiazi: inHand('mouse-trap'),
    after_xichen: inHand('draw:vacuum', 130),
    after_jiaoshui3: inHand('draw:glue'),
  },
  acts: {
    animation: { motion: 'sneak', mood: 'smug' },
    at_jiazi: { motion: 'shake', mood: 'cry' },
    at_xichen: { motion: 'thumbsUp', mood: 'joy' },
    at_jiaoshui3: { motion: 'run', mood: 'joy' },
  },
});
/**
 * He is barefoot because the shoes are separate pictures: `xie1` lies on the floor from the start
 * and `xie2` appears with `did8`. `at_did8` belongs to the deed of step eight and not to a card,
 * and it gives a `pose` where his other acts give a `motion`. Slippers are set as `shoes` in a
 * hidden slot, so his feet stay bare until `jiaobu`.
 */
const upstairs = person('boss', {
  wears: 'pyjamas',
  shoes: 'none',
  slots: { after_jiaobu: { shoes: 'slippers', color: 'pink', hidden } },
  acts: {
    animation: { motion: 'idle', mood: 'sleepy' },
    at_jiaobu: { motion: 'stomp', mood: 'bored' },
    at_liusheng: { motion: 'dance', mood: 'joy' },
    at_naozhong: { motion: 'still', mood: 'asleep' },
    at_did8: { pose: 'sit', mood: 'asleep' },
  },
});

/**
 * Steps, `scene1` to `scene8` and `person1` to `person8` count alike, so a step moved in the list
 * needs its scene and person moved too. In steps one to seven the first card is the right one.
 * Step eight has no right card: its cue `'8'` shows the swinging shoe `xie`, dragging that onto
 * `action1` does the deed, and `did8` puts `xie2` on the floor in its place. A wrong card there
 * loses, and the `lose` cue takes the loose shoe away. `home2` is both a line and, as `at_home2`,
 * an act of `nv2`.
 */
export default makeOverScene({
  id: 30185,
  name: '邻居都不睡',
  title: '对付八个邻居，睡个好觉',
  closes: 'home2',
  loses: { at: 1 },
  levelType: '动脑',
  // Just the tip's text is used and the first argument is ignored. The mark is the full-width
  // colon `：`; an ASCII `:` is another character and would not match it.
  errorTipOf: (_, tip) => corrected(tip, { after: '：' }),
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [0, 10], width: 740 },
  bubbles: {
    nv_talk: { at: [-190, 186] },
    lin_talk: {
      at: [200, 186],
      who: ['person1', 'person2', 'person3', 'person4', 'person5', 'person6', 'person7', 'person8'],
      tail: 'right',
    },
    jia_talk: { at: [60, 120], who: 'nv2' },
  },
  lines: {
    '10001': ['jia_talk', '楼上每晚扔两只鞋，扔完我就睡'],
    win: ['lin_talk', '呼噜，呼噜'],
    home: ['jia_talk', '两只都落地了，终于能睡了'],
    home2: ['jia_talk', '咚？第三只，他到底几只脚'],
    lose: ['jia_talk', '算了，不睡了'],
    lose2: ['jia_talk', '我去给他们伴奏'],
  },
  steps: [
    {
      asks: ['lin_talk', '烤榴莲，风往你家吹，我闻不着'],
      cards: {
        fengshan: ['电风扇', 'fan', '那风转个头，您先闻个够'],
        choudoufu: ['臭豆腐', drawProp('tofu', { color: '#8b7f57' }), '看谁更臭，哎，您怎么吃上了'],
        jiaoshui: ['胶水', 'glue', '门缝粘上了，我也出不去了'],
      },
    },
    {
      asks: ['lin_talk', '灰是风刮来的，你找风去'],
      cards: {
        chui: ['吹风机', 'hairDryer', '风找着了，它说灰是您的'],
        tuoba: ['拖把', 'mop', '我拖干净，哎，拖成泥了'],
        xi: ['吸尘器', 'vacuum', '全吸走，哎，它又吐出来了'],
      },
    },
    {
      asks: ['lin_talk', '手一闲就想敲锅，停不下来'],
      cards: {
        xiwan: ['一摞脏碗', 'dishPile', '手别闲着，顺手都洗了'],
        yinxiang: ['音响', 'loudspeaker', '我比你响，哎，你别跳呀'],
        erji: ['耳机', 'icon:headphone', '我听不见，可地板在抖'],
      },
    },
    {
      asks: ['lin_talk', '空调对着你家吹，烤红薯都行'],
      cards: {
        gangban: ['钢板', 'steelSheet', '挡一下，热风您自己留着'],
        baoxianmo: ['保鲜膜', 'clingFilm', '糊上就没风了，哎，烤化了'],
        jiaoshui2: ['胶水', 'glue', '风口粘歪了，现在吹我床头'],
      },
    },
    {
      asks: ['lin_talk', '不是我妈的东西，我随便画'],
      cards: {
        kouhong: ['一支口红', 'icon:lipstick', '用这个画，你妈新买的'],
        shuazi: ['刷子', 'icon:paintbrush', '给我刷干净，不是让你画更大'],
        shijuan: ['试卷', 'icon:page-facing-up', '做题去，别折成飞机呀'],
      },
    },
    {
      asks: ['lin_talk', '狗叫咋了，它闻见生人才叫'],
      cards: {
        xiangshui: ['香水', 'perfume', '给您喷点，它看您也是生人了'],
        qiansheng: ['牵狗绳', 'rope', '麻烦您拴上，哎，它上我床了'],
        gutou: ['肉骨头', 'icon:meat-on-bone', '吃了就别叫，怎么来了一群'],
      },
    },
    {
      asks: ['lin_talk', '拆你快递，我从来不看上面写啥'],
      cards: {
        jiazi: ['捕鼠夹', 'icon:mouse-trap', '箱子上写了，内有夹子'],
        xichen: ['吸尘器', 'vacuum', '别动我箱子，吸尘器也还我'],
        jiaoshui3: ['胶水', 'glue', '粘住你的手，箱子也跟着走了'],
      },
    },
    {
      asks: ['lin_talk', '先扔一只，那只忘了扔'],
      tips: '拖动楼上另一只鞋到地上的鞋旁边',
      cards: {
        jiaobu: ['棉拖鞋', 'slippers', '您穿软的跺，第二只还没落地呀'],
        liusheng: ['留声机', 'gramophone', '别跳舞呀，我在等第二只鞋'],
        naozhong: ['闹钟', 'icon:alarm-clock', '几点了，第二只鞋怎么还不扔'],
      },
      deed: ['第二只总算落地了，晚安'],
    },
  ],
  cues: {
    ask: { nv: 'daiji' },
    right: { nv: 'hao' },
    wrong: { nv: 'huai' },
    '8': { xie: true },
    then_xiangshui: { gou: 'dajia', person6: 'dajia' },
    then_qiansheng: { gou: false, pao: { x: -560, comes: true } },
    did8: { xie2: true },
    lose: { xie: false },
  },
  game: {
    scene1: encounter(1, ['hallway', 'night'], durian, {
      lu: picture('stove', { stands: [290, -420], size: 130 }),
      after_fengshan: picture('fan', { stands: [20, -415], size: 230, hidden }),
      after_jiaoshui: picture('glue', { stands: [20, -415], size: 110, hidden }),
    }),
    scene2: encounter(2, ['hallway', 'night'], dust, {
      hui: group({
        before_chui: group({ before_tuoba: picture('dust', { stands: [30, -405], size: 130 }) }),
        after_tuoba: picture(drawProp('puddle', { color: '#8a6a4c' }), { stands: [30, -420], size: 190, hidden }),
      }),
      after_xi: picture('vacuum', { stands: [-40, -420], size: 140, hidden }),
    }),
    scene3: encounter(3, ['kitchen', 'night'], drums, {
      after_yinxiang: picture('loudspeaker', { stands: [20, -415], size: 170, hidden }),
    }),
    scene4: encounter(4, ['rooftop', 'night'], blows, {
      ji: picture('outdoorUnit', { stands: [50, -400], size: 150 }),
      after_gangban: picture('steelSheet', { stands: [-35, -415], size: 190, hidden }),
    }),
    scene5: encounter(5, ['hallway', 'night'], paints, { hua: picture(scrawl, { at: [4, -20] }) }),
    scene6: encounter(6, ['hallway', 'night'], master, {
      after_gutou: group(
        {
          gou2: picture('dog', { stands: [-90, -400], size: 150 }),
          gou3: picture('dog', { stands: [-70, -490], size: 150 }),
          gou4: picture('dog', { stands: [100, -495], size: 150 }),
        },
        { hidden },
      ),
      gou: figure(dog, { at: [40, -425], scale: 0.5 }),
      pao: picture('dog', { at: [40, -360], size: 165, scale: [-1, 1], hidden }),
    }),
    scene7: encounter(7, ['hallway', 'night'], thief),
    scene8: encounter(
      8,
      ['room', 'night'],
      upstairs,
      {
        lou: picture(storey, { at: [0, 510] }),
        chuang: picture('bed', { stands: [190, 120], size: 300 }),
        xie1: picture('icon:mans-shoe', { at: [-60, 158], size: 104 }),
        xie2: picture('icon:mans-shoe', { at: [40, 158], size: 104, hidden }),
        after_liusheng: picture('gramophone', { stands: [40, 114], size: 110, hidden }),
        after_naozhong: picture('icon:alarm-clock', { stands: [40, 114], size: 80, hidden }),
      },
      [190, 120],
      0.55,
    ),
    nv: figure(nv, { at: [-200, -400], scale: 0.96 }),
    scene0: group({
      jia: picture(backdrop('bedroom', 'night')),
      nv2: figure(
        person('woman', {
          ...her,
          acts: {
            at_10001: { motion: 'idle', mood: 'happy' },
            at_home: { motion: 'idle', mood: 'sleepy' },
            at_home2: { motion: 'scared', mood: 'shocked' },
            at_lose: { motion: 'cry', mood: 'cry' },
            at_lose2: { motion: 'dance', mood: 'joy' },
          },
        }),
        { at: [0, -400], scale: 1.05 },
      ),
    }),
  },
  boxes: {
    action1: area([420, 150], { at: [130, 145] }),
    xie: carried('icon:mans-shoe', {
      at: [300, 246],
      size: 104,
      hidden,
      has: [component('NodeAnimation', { motion: 'swing', size: 9, seconds: 0.7 })],
    }),
  },
});
