/** The samples of custom drawings are faces that the connectors show too. */
export { ccs2 as combinedFace } from '@/design_system/components/connector/drawings/ccs2';
export { type2 as type2Face } from '@/design_system/components/connector/drawings/type2';
