/** What the two beside him have in mind, by the thing that they miss: what they think, in words or signs, and once they see him with it. */
type Mind = readonly [thing: number, thinks: readonly string[], sees: readonly [string, string]];

/** Page after page, first who sits on the left. */
export const MINDS: readonly (readonly [left: Mind, right: Mind])[] = [
  [
    [14, ['要迟到了', '手里少点啥'], ['他先上班了', '那我请假']],
    [15, ['头上没几根毛', '我可不怕他'], ['大王请坐', '我站着就行']],
  ],
  [
    [27, ['说好都不哭', '我这是出汗'], ['哭满一桶', '正好拖地']],
    [28, ['怪了，路上', '一个人没有'], ['好大个蛋黄', '我停，我停']],
  ],
  [
    [42, ['red-heart', 'zipper-mouth-face'], ['三个错别字', '我先收着']],
    [40, ['一进球', '全场喊聋他'], ['我喊了半天', '他在听歌']],
  ],
  [
    [46, ['crescent-moon', 'sleeping-face'], ['熊不打呼噜', '熊留下']],
    [48, ['你谁啊', '外卖放门口'], ['是同事啊', '那盒饭归我']],
  ],
  [
    [62, ['red-heart', 'raised-hand'], ['大了一圈', '正好留着长胖']],
    [63, ['我等着抢', '他扔啥'], ['他不撒手', '我抢啥']],
  ],
  [
    [71, ['fish', 'house'], ['鱼背书包', '它上几年级']],
    [73, ['一根线', '他穿了半天'], ['线穿上了', '穿的是袖子']],
  ],
  [
    [90, ['蛋糕太甜', '他咬啥'], ['没牙对没核', '打平了']],
    [86, ['camera-with-flash'], ['照出来', '像我保镖']],
  ],
];
