export { APITable, type PropertyRow } from './APITable';
export { CodeSnippet } from './CodeSnippet';
export { Example } from './Example';
export { PageContainer } from './PageContainer';
export { PageLink } from './PageLink';
export { PageTitle } from './PageTitle';
export { SectionDescription } from './SectionDescription';
export { SectionHeading } from './SectionHeading';
export { Showcase } from './Showcase';
