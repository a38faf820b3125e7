/*
 * Checks that quotes, tags, backslashes and line breaks within an address come out escaped.
 */
import { createHtml } from './createHtml';

test.each([
  ["https://a.test/1.jpg') } </style><script>alert(1)</script>", '%27%29'],
  ['https://a.test/1.jpg" onload="alert(1)', '%22'],
  ['https://a.test/1.jpg\\\n', '%5c%0a'],
  ['https://a.test/a%20b.jpg?w=1&h=2', 'a%20b.jpg?w=1&amp;h=2'],
])('the address %s stays an address', (address, written) => {
  const page = createHtml(address, '#fff');
  expect(page).toContain(written);
  // Equal brackets and quotes in equal order mean that the address added none.
  expect(page.match(/[<"']/g)).toEqual(createHtml('https://a.test/1.jpg', '#fff').match(/[<"']/g));
});
