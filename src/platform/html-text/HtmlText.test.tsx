import { render, screen } from '@testing-library/react-native';

import { HtmlText } from './index';

test('no text of an operator is left out, whichever editor has written it', () => {
  const html = `<p>Park <font color="red"><b>here</b></font></p><center>Centre</center>
    <details><summary>Question</summary>Answer</details>
    <table><caption>Hours</caption><tr><td>Always</td></tr></table>`;
  const looks = { style: {}, tagStyles: {}, ignoredStyles: [], fonts: [] };
  render(<HtmlText {...looks} html={html} width={300} onLink={() => {}} />);
  for (const text of ['here', 'Centre', 'Question', 'Answer', 'Hours', 'Always']) {
    expect(screen.getByText(text)).toBeTruthy();
  }
});
