export function watchCatalogues(): void;
export function writeCatalogues(): void;
